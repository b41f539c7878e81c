// The package does this in its index, which the app leaves out (see scripts/directImports.js).
const { initializeReanimatedModule } = require('react-native-reanimated/src/initializers');
const { ReanimatedModule } = require('react-native-reanimated/src/ReanimatedModule');
initializeReanimatedModule(ReanimatedModule);

export {};
