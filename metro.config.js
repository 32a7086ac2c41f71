const {createHash} = require('node:crypto');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Inline requires keep a module from running until something uses it.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

// Build settings are compiled into the code, so what was compiled with other settings must not be reused.
const settings = Object.entries(process.env).filter(([key, value]) => key.startsWith('EXPO_PUBLIC_') && value);
config.cacheVersion = createHash('sha256').update(settings.map(String).sort().join()).digest('hex');

module.exports = config;
