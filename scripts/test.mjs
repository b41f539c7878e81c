// `npm test`: all that proves the app, as continuous integration runs it.
import { exportDemo, provePublishedBuilds } from './builds.mjs';
import { runBrowserTests, testFiles } from './browser.mjs';
import { check } from './check.mjs';
import { findChromium } from './chromium.mjs';
import { proveNativeProjects } from './native.mjs';
import { checkNode, installPackages } from './prepare.mjs';
import { finish, step } from './steps.mjs';

checkNode();
installPackages();

let chromium;
const [isFound, isBuilt] = await Promise.all([
  step('Chromium', async () => {
    chromium = await findChromium();
    return { note: chromium };
  }),
  step('Build with the demo shop', exportDemo),
  check(),
]);

// Some browser tests measure time, so they get the machine to themselves; then comes the heavy work.
const ofStart = 'start.test.ts';
const ofShop = testFiles.filter((file) => file !== ofStart);
if (isFound && isBuilt) await step('Browser tests', () => runBrowserTests(chromium, ofShop));
await Promise.all([
  isFound && step('npm start', () => runBrowserTests(chromium, [ofStart])),
  step('Builds of two shops and the preview', provePublishedBuilds),
  step('Android and iOS projects', proveNativeProjects),
]);
finish();
