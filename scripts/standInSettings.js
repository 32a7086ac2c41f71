const SERVICES = ['KXL_CONFIG_URL', 'AUTH0_DOMAIN', 'ORVANEID_DOMAIN', 'TELEMETRY_URL'];
const ADDRESS_OR_SECRET = /_(URL|DOMAIN|HOST|EMAIL|KEY|SECRET|PASSWORD)$/;
const LOCAL_HOST =
  /^([^.:]+|\[::1\]|.+\.(local|lan)|127(\.\d+){3}|10(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2})$/;

function isLocal(address) {
  const url = /^https?:/i.test(address) ? address : `https://${address}`;
  return URL.canParse(url) && LOCAL_HOST.test(new URL(url).hostname);
}

/**
 * The settings that keep a build for real services from starting, since they still are the stand-in's. A stand-in serves
 * development builds only, and may run on any port and on any machine of the local network.
 */
exports.standInSettingsIn = function standInSettingsIn(settings, standIn) {
  const valueOf = name => settings[`EXPO_PUBLIC_${name}`] || '';
  // To the app, an empty environment is production.
  const environment = valueOf('ENV');
  const usesStandIn = SERVICES.map(valueOf).every(address => !address || isLocal(address));
  if (environment === 'development' && usesStandIn) return [];

  return Object.keys(standIn).filter(name => {
    // Without a key, the encrypted store is none.
    if (name === 'EXPO_PUBLIC_APP_STORAGE_KEY' && !settings[name]) return true;
    if (name === 'EXPO_PUBLIC_TELEMETRY_STAGING_URL' && environment !== 'staging') return false;
    return ADDRESS_OR_SECRET.test(name) && standIn[name] !== '' && settings[name] === standIn[name];
  });
};
