const preset = require('jest-expo/jest-preset');

const [, babel] = Object.entries(preset.transform).find(([files]) => files.includes('[jt]sx'));

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^@test/(.*)$': '<rootDir>/test/$1'},
  // Some libraries come as ES modules only.
  transform: {...preset.transform, '\\.mjs$': babel},
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(d3-|@noble|')),
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  testTimeout: 30000,
};
