const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Inline requires keep a module from running until something uses it.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

module.exports = config;
