const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const {parseEnv} = require('node:util');
const {getDefaultConfig} = require('expo/metro-config');

// The stand-in's storage key is public. A build for real services must not fall back on it.
const standIn = parseEnv(readFileSync(`${__dirname}/.env`, 'utf8'));
const {EXPO_PUBLIC_ENV: environment, EXPO_PUBLIC_APP_STORAGE_KEY: storageKey} = {...standIn, ...process.env};
// To the app, an empty environment is production.
if (environment !== 'development' && (!storageKey || storageKey === standIn.EXPO_PUBLIC_APP_STORAGE_KEY)) {
  throw new Error('A build for real services needs an EXPO_PUBLIC_APP_STORAGE_KEY of its own, in .env.local.');
}

const config = getDefaultConfig(__dirname);

// Inline requires keep a module from running until something uses it.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

// Build settings are compiled into the code, so what was compiled with other settings must not be reused.
const settings = Object.entries(process.env).filter(([key, value]) => key.startsWith('EXPO_PUBLIC_') && value);
config.cacheVersion = createHash('sha256').update(settings.map(String).sort().join()).digest('hex');

module.exports = config;
