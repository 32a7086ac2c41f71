import './timers';
import './nativeModules';

// Together a third of the time of a test that mounts the app. The preset's clock is a mock that keeps every call, and
// React captures a stack for each new element, for its warnings, until this count has reached its limit.
performance.now = Date.now;
const internals = require('react').__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE;
Object.defineProperty(internals, 'recentlyCreatedOwnerStacks', {get: () => Infinity, set() {}});

// React Native's entry requires a part anew at each use of it, and Jest then works out anew whether that is mocked.
const reactNative = require('react-native');
for (const [name, {get}] of Object.entries(Object.getOwnPropertyDescriptors(reactNative))) {
  let part: unknown;
  if (get) Object.defineProperty(reactNative, name, {get: () => (part ??= get.call(reactNative))});
}

// Each call of the data-share service is logged with its whole answer, which would bury what a failing test prints.
jest.mock('@/features/data-sharing/requestLog', () => ({logRequest() {}, logResponse() {}, logError() {}}));
