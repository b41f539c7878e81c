// The package does this in its index, which the app leaves out (see scripts/directImports.js).
const { initialize } = require('react-native-gesture-handler/src/init');
initialize();

export {};
