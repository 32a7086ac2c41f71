const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const {parseEnv} = require('node:util');
const {getDefaultConfig} = require('expo/metro-config');
const {standInSettingsIn} = require('./scripts/standInSettings');

const standIn = parseEnv(readFileSync(`${__dirname}/.env`, 'utf8'));
const leftOver = standInSettingsIn({...standIn, ...process.env}, standIn);
if (leftOver.length > 0) {
  throw new Error(`A build for real services needs values of its own, in .env.local, for:\n  ${leftOver.join('\n  ')}`);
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
