const vm = require('node:vm');

const PresetEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

// Jest gives a finished worker half a second to go. On a busy machine Node needs longer than that to take a large heap
// apart, which an outright exit skips. `beforeExit` comes only when nothing is left running, so real leaks still show.
if (process.send) process.once('beforeExit', () => process.exit());

// In the context that Jest makes, every read of a global such as `Object` calls into Node, and React reads them for
// each element. This class may go when Jest asks for a plain context by itself.
module.exports = class extends PresetEnvironment {
  constructor(...args) {
    const {createContext} = vm;
    vm.createContext = () => createContext(vm.constants.DONT_CONTEXTIFY);
    try {
      super(...args);
    } finally {
      vm.createContext = createContext;
    }
  }
};
