// Makes the Android and iOS projects of a merchant's build in a temporary folder and looks into them.
import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { runExpo, runTool } from './steps.mjs';

const sources = [
  'app.config.ts',
  'package.json',
  'babel.config.js',
  'index.ts',
  'assets',
  '.env',
  'scripts/buildEnv.js',
  'scripts/withAnalytics.js',
  'scripts/withUpdates.js',
];
const domains = ['shop.myshopify.com', 'www.example.com'];
const build = {
  EXPO_PUBLIC_BUNDLE_APP_ID: 'com.example.shop',
  EXPO_PUBLIC_ANDROID_APP_VERSION_NAME: '2.5.0',
  EXPO_PUBLIC_IOS_APP_VERSION_CODE: '31',
  EXPO_PUBLIC_SHOPIFY_DOMAIN: domains[0],
  EXPO_PUBLIC_WEBSITE_DOMAIN: domains[1],
  EXPO_PUBLIC_CODEPUSH_DEPLOYMENT_KEY_ANDROID: 'update-key-android',
  EXPO_PUBLIC_CODEPUSH_DEPLOYMENT_KEY_IOS: 'update-key-ios',
  EXPO_PUBLIC_CODEPUSH_SERVER_URL: 'https://updates.example.com',
  EXPO_PUBLIC_CODEPUSH_PUBLIC_KEY: 'public-key',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '1234567',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'facebook-token',
};
/** What Google gives a merchant for the app; here they only have to be there. */
const googleFiles = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist><dict/></plist>',
};
/** What an Android shopper may be told that the app wants; the packages must not add to it unnoticed. */
const permissions =
  /^(CAMERA|INTERNET|READ_EXTERNAL_STORAGE|RECORD_AUDIO|VIBRATE|WRITE_EXTERNAL_STORAGE)$/;
const questions = [
  'NSCameraUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSSpeechRecognitionUsageDescription',
  'NSUserTrackingUsageDescription',
];

const findAll = (text, form) => [...text.matchAll(form)].map(([, found]) => found);

function lookInto(folder) {
  const read = (file) => readFileSync(join(folder, file), 'utf8');

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const asked = /<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*"remove")/g;
  for (const permission of findAll(manifest, asked)) assert.match(permission, permissions);
  assert.match(manifest, /android:scheme="quenlo"/);
  // Web addresses of the shop open the app; each domain is to confirm that by itself.
  const link =
    /<intent-filter android:autoVerify="true"[^>]*>\s*<action [^>]*VIEW"\/>\s*<data android:scheme="https" android:host="([^"]+)"/g;
  assert.deepEqual(findAll(manifest, link), domains);
  const entitlements = read('ios/Quenlo/Quenlo.entitlements');
  assert.deepEqual(findAll(entitlements, /<string>applinks:(.+)</g), domains);
  const gradle = read('android/app/build.gradle');
  assert.match(
    gradle,
    /applicationId 'com\.example\.shop'\s[^}]*versionCode 31\s+versionName "2\.5\.0"/,
  );

  const texts = read('android/app/src/main/res/values/strings.xml');
  const info = read('ios/Quenlo/Info.plist');
  // Without the publisher's key the client would run packages of anybody.
  for (const [project, key] of [
    [texts, 'update-key-android'],
    [info, 'update-key-ios'],
  ])
    for (const setting of [key, 'https://updates.example.com', 'public-key'])
      assert.ok(project.includes(`>${setting}<`), `${setting} is missing`);
  const application = read('android/app/src/main/java/com/example/shop/MainApplication.kt');
  assert.match(application, /CodePush\.getJSBundleFile/);
  // A push message that starts the process would make it take back an update that waits.
  assert.doesNotMatch(application, /CodePush\.getInstance/);
  const delegate = read('ios/Quenlo/AppDelegate.swift');
  assert.match(delegate, /CodePush\.bundleURL/);

  // The analytics services start in the app, but find their keys here.
  for (const project of [texts, info])
    for (const setting of ['1234567', 'facebook-token'])
      assert.ok(project.includes(`>${setting}<`), `${setting} is missing`);
  assert.match(manifest, /facebook\.sdk\.AutoInitEnabled" android:value="false"/);
  assert.match(delegate, /FirebaseApp\.configure\(\)[^]*AppsFlyerAttribution/);
  assert.match(read('ios/Podfile'), /RNFirebaseDisableSPM = true/);
  assert.match(read('ios/Podfile.properties.json'), /"ios\.useFrameworks": "static"/);

  assert.deepEqual(findAll(info, /<key>(NS\w+UsageDescription)</g), questions);
  assert.doesNotMatch(info, /Allow \$\(PRODUCT_NAME\)/); // a text of Expo's that says nothing of the reason
  assert.match(info, /<string>quenlo<\/string>/);
  assert.match(info, /<string>2\.5\.0<\/string>[^]*<string>31<\/string>/);
  const project = read('ios/Quenlo.xcodeproj/project.pbxproj');
  assert.match(project, /PRODUCT_BUNDLE_IDENTIFIER = "com\.example\.shop"/);
}

/** Our own modules are no packages: Expo has to find them in their folder. */
async function findOwnModules() {
  const search = ['resolve', '--platform', 'ios', '--json'];
  assert.match(await runTool('expo-modules-autolinking', ...search), /"WalletManagerModule"/);
}

export async function proveNativeProjects() {
  await findOwnModules();
  const folder = mkdtempSync(join(tmpdir(), 'quenlo-native-'));
  try {
    for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
    for (const [file, text] of Object.entries(googleFiles)) writeFileSync(join(folder, file), text);
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    await runExpo(['prebuild', '--no-install'], { cwd: folder, env: build });
    lookInto(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
