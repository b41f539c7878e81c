// `npm run browser`: builds the app with its demo shop and runs the browser tests; `npm run browser photos`
// those whose file name holds "photos".
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { pathToFileURL } from 'node:url';
import { exportDemo, exportDemoPreview } from './builds.mjs';
import { findChromium } from './chromium.mjs';
import { checkNode, installPackages, stop } from './prepare.mjs';
import { finish, run, step } from './steps.mjs';

export const testFiles = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));
/** Tests of the merchants' side have a build of their own. */
export const isOfPreview = (file) => file.startsWith('preview');

const escape = (text) => text.replace(/[^\p{L}\d ]/gu, '\\$&');

/** Runs one file of e2e/ against its build, or one test of it. */
async function runFile(chromium, file, name) {
  const only = name ? [`--test-name-pattern=^${escape(name)}$`] : [];
  const options = ['--import', 'tsx', '--test', '--test-reporter=spec', '--test-timeout=300000'];
  const build = isOfPreview(file) ? 'dist/demo-preview' : 'dist/demo';
  const env = { CHROMIUM_PATH: chromium, DEMO_BUILD: build };
  const output = await run(process.execPath, [...options, ...only, `e2e/${file}`], { env }).catch(
    (error) => error.output ?? String(error),
  );
  const find = (mark) =>
    new Set(
      [...output.matchAll(new RegExp(`^${mark} (.+) \\([\\d.]+ms\\)`, 'gm'))].map(([, it]) => it),
    );
  return { file, output, passed: find('✔'), failed: find('✖') };
}

/** So many files at a time: they wait more than they work. */
const lanes = Math.max(4, availableParallelism());

/**
 * A test that fails runs once more when all others are done. If it passes then, it is named as unsteady; what it said
 * stands beside its picture.
 */
export async function runBrowserTests(chromium, files) {
  mkdirSync('dist/screens', { recursive: true });
  const [open, results] = [[...files], []];
  const work = async () => {
    for (let file = open.shift(); file; file = open.shift())
      results.push(await runFile(chromium, file));
  };
  await Promise.all(Array.from({ length: lanes }, work));

  const [unsteady, faults] = [[], []];
  for (const { file, output, passed, failed } of results) {
    if (failed.size) writeFileSync(`dist/screens/${file}.txt`, output);
    if (!passed.size && !failed.size) faults.push(output); // it did not come to its tests
    for (const name of failed) {
      const again = await runFile(chromium, file, name);
      if (again.passed.has(name)) unsteady.push(name);
      else faults.push(again.failed.size ? again.output : output);
    }
  }
  const passed = results.reduce((sum, each) => sum + each.passed.size, unsteady.length);
  if (faults.length)
    throw Object.assign(new Error(`${faults.length} failed twice`), {
      output: faults.join('\n'),
      passed,
      failed: faults.length,
    });
  return {
    passed,
    note: [`${passed} passed`, ...unsteady.map((name) => `unsteady: ${name}`)].join('; '),
  };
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
  const exports = [
    files.some(isOfPreview) && step("Build of the merchants' side", exportDemoPreview),
    !files.every(isOfPreview) && step('Build with the demo shop', exportDemo),
  ];
  const built = await Promise.all(exports.filter(Boolean));
  if (built.every(Boolean)) await step('Browser tests', () => runBrowserTests(chromium, files));
  finish();
}
