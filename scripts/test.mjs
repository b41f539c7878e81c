// `npm test`: all that proves the app, as continuous integration runs it.
import { exportDemo, exportDemoPreview, provePublishedBuilds } from './builds.mjs';
import { isOfPreview, runBrowserTests, testFiles } from './browser.mjs';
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

async function proveMerchantsSide() {
  if (await step("Build of the merchants' side", exportDemoPreview))
    await step("Browser tests of the merchants' side", () =>
      runBrowserTests(chromium, testFiles.filter(isOfPreview)),
    );
}

// Some browser tests measure time, so they get the machine to themselves; then comes the heavy work.
const ofStart = 'start.test.ts';
const ofShop = testFiles.filter((file) => file !== ofStart && !isOfPreview(file));
if (isFound && isBuilt) await step('Browser tests', () => runBrowserTests(chromium, ofShop));
await Promise.all([
  isFound && proveMerchantsSide(),
  isFound && step('npm start', () => runBrowserTests(chromium, [ofStart])),
  step('Builds of two shops and the preview', provePublishedBuilds),
  step('Android and iOS projects', proveNativeProjects),
]);
finish();
