// Jest gives a finished worker half a second to go. On a busy machine Node needs longer than that to take a large heap
// apart, which an outright exit skips. `beforeExit` comes only when nothing is left running, so real leaks still show.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
