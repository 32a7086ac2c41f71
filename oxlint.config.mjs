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
/** How the names of the endpoint functions begin that change something at a service, or hand out those that do. */
const CHANGING =
  'activate add cancel change create deactivate delete deRegister do edit Linking make manage opt Payment ' +
  'purchase recharge redeem register remove send update Update upload getPlexanoPaymentURL sharwellMemberStatus ' +
  'tribeoMigration useAccountApi useNotificationApi useSubscriptionApi useUserApi';
/** A `changes.ts` guards such a call and tells how it ended. The others named here call where nobody waits for an end. */
const MAY_CHANGE =
  '{changes,*.test,appRating,loginSteps,pushSetUp,updateChecks,useFetchData,useNotificationCards}.{ts,tsx}';
const changingCalls = {
  regex: '(^|/)api(/[^/]+)?$',
  importNamePattern: `^(${CHANGING.replaceAll(' ', '|')})`,
  message: "only an area's changes.ts asks a service to change something",
};
const ownVersions = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'BackHandler', 'PermissionsAndroid', 'KeyboardAvoidingView'],
  message: 'take it from @/platform, which works on the phone and in the browser',
};

const forbid = (files, options) => ({files: [files], rules: {'no-restricted-imports': ['error', options]}});
const inApp = (folder, ...patterns) => [
  forbid(`${folder}/**`, {paths: [ownVersions], patterns: [phoneLibraries, changingCalls, ...patterns]}),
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
