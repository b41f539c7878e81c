// `npm run browser`: builds the app with its demo shop and runs the browser tests; `npm run browser photos`
// those whose file name holds "photos".
import { mkdirSync, readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { exportDemo } from './builds.mjs';
import { findChromium } from './chromium.mjs';
import { checkNode, installPackages, stop } from './prepare.mjs';
import { finish, run, runTests, step } from './steps.mjs';

export const testFiles = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));

/** Runs files of e2e/ against the build in dist/demo. */
export function runBrowserTests(chromium, files) {
  mkdirSync('dist/screens', { recursive: true });
  const limits = ['--test-concurrency=4', '--test-timeout=120000'];
  const options = ['--import', 'tsx', '--test', '--test-reporter=spec', ...limits];
  const work = run(process.execPath, [...options, ...files.map((file) => `e2e/${file}`)], {
    env: { CHROMIUM_PATH: chromium },
  });
  return runTests(work, { passed: /^ℹ pass (\d+)/m, failed: /^ℹ fail (\d+)/m });
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  checkNode();
  installPackages();
  const words = process.argv.slice(2);
  const files = testFiles.filter(
    (file) => !words.length || words.some((word) => file.includes(word)),
  );
  if (!files.length) stop(`These are the browser tests: ${testFiles.join(', ')}`);
  const chromium = await findChromium();
  if (await step('Build with the demo shop', exportDemo))
    await step('Browser tests', () => runBrowserTests(chromium, files));
  finish();
}
