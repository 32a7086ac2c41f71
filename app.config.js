/**
 * Computes the Expo settings for the Android and web builds when Expo loads the module. One check
 * for google-services.json decides both the Android settings file and the two Firebase plugins, so
 * a build gets both or neither. The check and the paths are relative, so the configuration has to
 * be evaluated from the project folder.
 */
const {existsSync} = require('node:fs');

/**
 * Shared by the adaptive icon, the web colours and the splash screen, so that they change
 * together.
 */
const sunshine = '#ffcb05';
/**
 * Each entry completes a file name: 'Bold' becomes ./assets/fonts/OrvaneSans-Bold.ttf, so a new
 * face needs a file spelled the same way.
 */
const faces = ['Light', 'Regular', 'Medium', 'Bold', 'ExtraBold', 'BoldItalic'];

// Analytics and push stay off in a build that has no settings file for them.
const googleServicesFile = existsSync('google-services.json') ? './google-services.json' : undefined;

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Orvane',
  slug: 'orvaneapp',
  scheme: 'com.orvaneapp',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  updates: {fallbackToCacheTimeout: 0},
  assetBundlePatterns: ['**/*'],
  ios: {supportsTablet: true, bundleIdentifier: 'com.orvaneapp'},
  android: {
    package: 'com.orvaneapp',
    // A restored backup would carry the tokens and the biometric choice to another phone.
    allowBackup: false,
    adaptiveIcon: {foregroundImage: './assets/adaptive-icon.png', backgroundColor: sunshine},
    googleServicesFile,
    permissions: [
      'READ_CONTACTS',
      'CAMERA',
      'POST_NOTIFICATIONS',
      'USE_BIOMETRIC',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'VIBRATE',
    ].map(name => `android.permission.${name}`),
    blockedPermissions: ['RECORD_AUDIO', 'WRITE_CONTACTS', 'SYSTEM_ALERT_WINDOW'].map(
      name => `android.permission.${name}`,
    ),
  },
  web: {
    favicon: './assets/favicon.png',
    backgroundColor: sunshine,
    themeColor: sunshine,
    name: 'Orvane App',
    description: 'Orvane App',
    display: 'standalone',
  },
  plugins: [
    ['expo-splash-screen', {image: './assets/splash.png', resizeMode: 'contain', backgroundColor: sunshine}],
    ['expo-font', {fonts: faces.map(face => `./assets/fonts/OrvaneSans-${face}.ttf`)}],
    ...(googleServicesFile ? ['@react-native-firebase/app', '@react-native-firebase/messaging'] : []),
  ],
};
