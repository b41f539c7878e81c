const { withDangerousMod } = require('expo/config-plugins');
const teach = require('./teach');

const folder = 'react-native-screens/android/src/main/java/com/swmansion/rnscreens';

// A page that has just been left may hear of a change to its header, and Android would end the app for it. From 4.31 on
// the package knows that by itself.
const mayHaveLeft = 'stack == null || stack.topScreen == parent';
const isThere = 'stack != null && stack.topScreen == parent';

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      teach(`${folder}/ScreenStackHeaderConfig.kt`, mayHaveLeft, isThere);
      return project;
    },
  ]);
