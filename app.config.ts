import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';

const id = process.env.EXPO_PUBLIC_BUNDLE_APP_ID;
const build = process.env.EXPO_PUBLIC_IOS_APP_VERSION_CODE;
const firebase = './google-services.json';
const photos = 'Choose photos for your reviews and your shop.';
const camera = 'Take photos for your reviews and your shop.';

const config: ExpoConfig = {
  name: 'Quenlo',
  slug: 'quenlo',
  scheme: 'quenlo',
  version: process.env.EXPO_PUBLIC_ANDROID_APP_VERSION_NAME,
  icon: './assets/icon.png',
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: id,
    versionCode: Number(build),
    // Firebase's record of the merchant's app; without it Android gets no push messages
    googleServicesFile: existsSync(firebase) ? firebase : undefined,
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#3355ff' },
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: { bundleIdentifier: id, buildNumber: build, supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-font', { fonts: ['./assets/fonts/icomoon.ttf'] }],
    './scripts/withUpdates.js',
    ['expo-notifications', { icon: './assets/ic_notification.png', color: '#3355ff' }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 120, backgroundColor: '#ffffff' },
    ],
    [
      'expo-image-picker',
      { photosPermission: photos, cameraPermission: camera, microphonePermission: false },
    ],
  ],
};

export default config;
