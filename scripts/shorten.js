// Expo leaves it to the phone's compiler to make code short. That one keeps the name of every function, and more code
// that nothing calls; minified first, an update weighs less.
const { unstable_transformerPath } = require('expo/metro-config');
const worker = require(unstable_transformerPath);

module.exports = {
  ...worker,
  transform: (config, root, file, data, options) =>
    worker.transform(config, root, file, data, {
      ...options,
      customTransformOptions: { ...options.customTransformOptions, bytecode: undefined },
    }),
};
