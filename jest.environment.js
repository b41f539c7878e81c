const Environment = require('jest-expo/src/preset/nativeEnvironment');

/**
 * Jest 30 remembers each value that a global ever had, to clean up after the file. It need not (`globalsCleanup`), and
 * they would keep all apps in memory that the tests' phone has ended.
 */
module.exports = class extends Environment {
  constructor(config, context) {
    super(config, context);
    Object.defineProperty(this._globalProxy, 'leftovers', { get: () => [], set() {} });
  }
};
