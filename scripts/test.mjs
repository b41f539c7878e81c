// `npm test`: all that proves the app, as continuous integration runs it.
import { exportDemo, exportDemoPreview, provePublishedBuilds } from './builds.mjs';
import { isOfPreview, runBrowserTests, testFiles } from './browser.mjs';
import { check } from './check.mjs';
import { findChromium } from './chromium.mjs';
import { proveNativeProjects } from './native.mjs';
import { provePhoneScript } from './phone.mjs';
import { checkNode, installPackages } from './prepare.mjs';
import { finish, step } from './steps.mjs';

checkNode();
installPackages();

let chromium;
const browse = (name, files) => step(name, () => runBrowserTests(chromium, files));

// Of two builds for one platform the second takes a quarter of the time, since it finds most modules compiled.
async function buildForBrowsers() {
  const isBuilt = await step('Build with the demo shop', exportDemo);
  return { isBuilt, isPreviewBuilt: await step("Build of the merchants' side", exportDemoPreview) };
}
async function provePhones() {
  await step('Builds of two shops and the preview', provePublishedBuilds);
  await provePhoneScript();
}

const [isFound, { isBuilt, isPreviewBuilt }] = await Promise.all([
  step('Chromium', async () => {
    chromium = await findChromium();
    return { note: chromium };
  }),
  buildForBrowsers(),
  check(),
]);

const ofStart = 'start.test.ts';
/** These measure time, so they get the machine to themselves. */
const ofTime = ['firstScreen.test.ts'];
const others = testFiles.filter((file) => ![ofStart, ...ofTime].includes(file));
const ready = others.filter((file) => (isOfPreview(file) ? isPreviewBuilt : isBuilt));
await Promise.all([
  isFound && ready.length && browse('Browser tests', ready),
  isFound && browse('npm start', [ofStart]),
  provePhones(),
  step('Android and iOS projects', proveNativeProjects),
]);
if (isFound && isBuilt) await browse('Browser tests that measure time', ofTime);
finish();
