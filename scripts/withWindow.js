// iPads lay a window's own buttons over the app, and so over the first button of each header, unless the app asks for a
// strip above it (expo/expo issue 48402).
const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { CodeGenerator, IOSConfig, withDangerousMod } = require('expo/config-plugins');

const strip = `  @available(iOS 26.0, *)
  @objc(preferredWindowingControlStyleForScene:)
  func preferredWindowingControlStyle(for windowScene: UIWindowScene) -> UIWindowScene.WindowingControlStyle {
    return .minimal
  }`;
const parts = [
  { tag: 'uikit', newSrc: 'import UIKit', anchor: /import Expo/, offset: 1 },
  { tag: 'window', newSrc: strip, anchor: /^class SceneDelegate\b/m, offset: 1 },
];

module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { path } = IOSConfig.Paths.getAppDelegate(project.modRequest.projectRoot);
      const file = join(dirname(path), 'SceneDelegate.swift');
      let src = readFileSync(file, 'utf8');
      for (const part of parts)
        src = CodeGenerator.mergeContents({ src, comment: '//', ...part }).contents;
      writeFileSync(file, src);
      return project;
    },
  ]);
