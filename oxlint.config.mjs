// Imports run downwards only. Run: npm run lint

/** A feature may import those of the rows above its own. */
const FEATURES = [
  ['login', 'buy', 'data-sharing'],
  ['recharge', 'group-sharing', 'plans'],
  ['home'],
  ['landing'],
  ['rewards', 'insurance', 'settings'],
];
const IMPORTED_BY_NOBODY = ['recharge'];

/** A layer may not import these. */
const ABOVE = {
  shell: ['app', 'features'],
  'design-system': ['app', 'features', 'shell', 'component-package'],
  'component-package': ['app', 'features', 'shell', 'design-system'],
  core: ['app', 'features', 'shell', 'design-system', 'component-package'],
  'design-tokens': ['app', 'features', 'shell', 'design-system', 'component-package', 'core', 'platform'],
};

const layers = names => ({
  regex: `^(@|\\.\\.(/\\.\\.)*)/(${names.join('|')})(/|$)`,
  message: 'imports run downwards only',
});
const allFeatures = ['billing', ...FEATURES.flat()];
const featuresBut = names => ({
  regex: `^@/features/(${allFeatures.filter(name => !names.includes(name)).join('|')})$`,
  message: `of the features this one may import only: ${names.join(', ') || 'none'}`,
});
const pastAnIndex = {regex: '^@/features/[^/]+/.+', message: 'enter a feature by its index'};
const phoneLibraries = {
  regex:
    '^(react-native-(mmkv|device-info|pdf|webview|blob-util)|@react-native-(firebase|async-storage|community)/|@sbaiahmed1/|lottie-|expo-(application|clipboard|contacts|device|file-system|image-(picker|manipulator)|location|notifications|sharing))',
  message: 'only src/platform talks to the phone',
};
/** How the names of the endpoint functions begin that only read. Any other may change something at a service. */
const READING =
  'get fetch appReferral catalogueQuery DeviceVerification helvobucksBalances linkedNumbersQuery overdueBills ' +
  'planDetailsQuery pricePlanList readInboxMessage referralList refusalTextOf sharwellBalances subscriberRoamingStatus ' +
  'tribeoReferrals upcomingBill useBalances useBannerApi useKuvoBalance useOwnBeneficiaryDetails useRechargeCatalogue ' +
  'useUserApplets useVoiceShareStatus';
/** A `changes.ts` guards such a call and tells how it ended. The others named here call where nobody waits for an end. */
const MAY_CHANGE =
  '{api,changes,*.test,appRating,loginSteps,pushSetUp,updateChecks,useAuthForm,useFetchData,useNotificationCards}.{ts,tsx}';
const changingCall = {
  regex: '(^|/)api(/[^/]+)?$',
  allowTypeImports: true,
  message: "only an area's changes.ts changes something at a service; what only reads is named in oxlint.config.mjs",
};
const changingCalls = [
  {...changingCall, allowImportNamePattern: `^(${READING.replaceAll(' ', '|')}|[A-Z_]+$)`},
  // Who asks for the address of a page to pay at has begun an order.
  {...changingCall, importNamePattern: 'URL$'},
  {regex: '^@/core/gateway/(clients|createClient|useApi)$', message: 'call a service by a function in an api.ts'},
];
const ownVersions = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'BackHandler', 'PermissionsAndroid', 'KeyboardAvoidingView'],
  message: 'take it from @/platform, which works on the phone and in the browser',
};

const forbid = (files, options) => ({files: [files], rules: {'no-restricted-imports': ['error', options]}});
const inApp = (folder, ...patterns) => [
  forbid(`${folder}/**`, {paths: [ownVersions], patterns: [phoneLibraries, ...changingCalls, ...patterns]}),
  forbid(`${folder}/**/${MAY_CHANGE}`, {paths: [ownVersions], patterns: [phoneLibraries, ...patterns]}),
];
const feature = (name, mayImport) =>
  inApp(`src/features/${name}`, layers(['app']), pastAnIndex, featuresBut(mayImport));

const notOnThePhone = {
  'no-restricted-globals': [
    'error',
    'window',
    'document',
    'navigator',
    'location',
    'history',
    'localStorage',
    'crypto',
    'Intl',
  ],
  'no-restricted-properties': [
    'error',
    ...['toSorted', 'toLocaleString', 'toLocaleDateString', 'toLocaleTimeString'].map(property => ({
      property,
      message: "The phone's engine lacks it, or follows the phone's language.",
    })),
  ],
};

export default {
  plugins: ['import', 'react', 'typescript'],
  categories: {correctness: 'error'},
  ignorePatterns: ['.scratch', 'dist'],
  rules: {'import/no-cycle': 'error', 'react/rules-of-hooks': 'error', 'typescript/no-explicit-any': 'error'},
  overrides: [
    forbid('src/**', {
      patterns: [
        {regex: '.', message: 'this folder has no rules yet: give a feature its row in FEATURES of oxlint.config.mjs'},
      ],
    }),
    ...inApp('src/app', pastAnIndex),
    ...inApp('src/app/registry'),
    ...feature('billing', []),
    ...FEATURES.flatMap((row, rank) => {
      const earlier = FEATURES.slice(0, rank)
        .flat()
        .filter(name => !IMPORTED_BY_NOBODY.includes(name));
      return row.flatMap(name => feature(name, earlier));
    }),
    ...Object.entries(ABOVE).flatMap(([layer, above]) => inApp(`src/${layer}`, layers(above))),
    forbid('src/core/{api,session,telemetry}/**', {
      paths: [ownVersions],
      patterns: [phoneLibraries, layers(ABOVE.core)],
    }),
    forbid('src/platform/**', {patterns: [layers([...ABOVE.core, 'core', 'design-tokens'])]}),
    forbid('sandbox/**', {
      patterns: [{regex: '^(@/|(\\.\\./)+src/)', message: 'the stand-in services know nothing of the app'}],
    }),
    {files: ['src/**'], rules: notOnThePhone},
    {
      files: ['src/**/*.{web,test}.{ts,tsx}'],
      rules: Object.fromEntries(Object.keys(notOnThePhone).map(rule => [rule, 'off'])),
    },
  ],
};
