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

// With tree shaking on, Expo inlines no require that leads to a module marked as having side effects. Nearly all of ours
// lead to Expo's own, so the whole app would run at the start. Unmarked, those still run: they are imported bare.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = (entry, prelude, graph, options) => {
  for (const module of graph.dependencies.values()) {
    if (/node_modules[\\/]expo(-asset|-modules-core)?[\\/]/.test(module.path)) module.sideEffects = null;
  }
  return serialize(entry, prelude, graph, options);
};

// Build settings are compiled into the code, so what was compiled with other settings must not be reused.
const settings = Object.entries(process.env).filter(([key, value]) => key.startsWith('EXPO_PUBLIC_') && value);
config.cacheVersion = createHash('sha256').update(settings.map(String).sort().join()).digest('hex');

module.exports = config;
