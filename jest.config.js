const {readFileSync} = require('node:fs');
const {parseEnv} = require('node:util');
const preset = require('jest-expo/jest-preset');

// The preset assumes iOS and an old engine; the app ships on Android, with Hermes, whose classes need no rewriting.
const [sources, [, options]] = Object.entries(preset.transform).find(([files]) => files.includes('[jt]sx'));
const plugins = [require.resolve('./test/importAsRequire')];
const babel = ['babel-jest', {...options, plugins, caller: {...options.caller, platform: 'android', engine: 'hermes'}}];

// The tests run on the committed settings, which fit the stand-in services, whatever `.env.local` says.
Object.assign(process.env, parseEnv(readFileSync(`${__dirname}/.env`, 'utf8')));

module.exports = {
  preset: 'jest-expo',
  haste: {defaultPlatform: 'android', platforms: ['android', 'native']},
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^@test/(.*)$': '<rootDir>/test/$1'},
  // Some libraries come as ES modules only.
  transform: {...preset.transform, [sources]: babel, '\\.mjs$': babel},
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(d3-|@noble|')),
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  // The preset's mocks keep what they were called with, and through that every app that a file has drawn.
  clearMocks: true,
  // A file's first test also compiles the app, which takes long on a busy machine, and its end would spoil the others.
  testTimeout: 90000,
};
