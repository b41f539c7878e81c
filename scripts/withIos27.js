// What iOS 27 has changed, and Expo 57 does not know by itself. With Expo 58 this file can go;
// `modules/statusBar` says itself when it can.
const { withDangerousMod, withInfoPlist, withPlugins } = require('expo/config-plugins');
const teach = require('./teach');

// Whether a chosen photo moves is asked of each one, and iOS 27.1 ends the app for the question. The app never wants
// moving ones: with that half of the condition first, nobody asks.
const asks = 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self)';
const wants = 'options.mediaTypes.contains(.livePhotos)';

// A film has no buttons unless its player hears that it has come onto the screen, and not only that it comes. Expo has
// built the player beforehand: `package.json` asks for one that is built from the source.
const comes =
  'playerViewController.beginAppearanceTransition(self.window != nil, animated: true)\n';
const hasCome = '    playerViewController.endAppearanceTransition()\n';

const withPackages = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      teach(
        'expo-image-picker/ios/MediaHandler.swift',
        `${asks} && ${wants}`,
        `${wants} && ${asks}`,
      );
      teach('expo-video/ios/VideoView.swift', comes, comes + hasCome);
      return project;
    },
  ]);

/** The status bar asks the app's own controller for its colours (`modules/statusBar`): it takes them in no other way now. */
const withStatusBar = (config) =>
  withInfoPlist(config, (project) => {
    project.modResults.UIViewControllerBasedStatusBarAppearance = true;
    return project;
  });

module.exports = (config) =>
  withPlugins(config, [
    // without scenes an iPhone ends an app from Xcode 27 or newer as soon as it starts
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    withPackages,
    withStatusBar,
  ]);
