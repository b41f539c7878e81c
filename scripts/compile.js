// Makes a module of a file, as Expo does, with two changes.
const { unstable_transformerPath } = require('expo/metro-config');
const worker = require(unstable_transformerPath);

/** Build settings are written into the module that reads them. */
const holdsSettings = (source) => /\bprocess\.env\b(?!\.(NODE_ENV|EXPO_OS)\b)/.test(source);

module.exports = {
  ...worker,
  async transform(config, root, file, data, options) {
    const module = await worker.transform(config, root, file, data, {
      ...options,
      // Expo leaves it to the phone's compiler to make code short. That one keeps the name of every function, and more
      // code that nothing calls; minified first, an update weighs less.
      customTransformOptions: { ...options.customTransformOptions, bytecode: undefined },
    });
    return { ...module, isOfOneBuild: holdsSettings(String(data)) };
  },
};
