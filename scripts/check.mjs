// `npm run check`: everything that can be said about the code without building the app.
import { pathToFileURL } from 'node:url';
import { checkNode, installPackages } from './prepare.mjs';
import { finish, runTests, runTool, step } from './steps.mjs';

const cache = 'node_modules/.cache';

async function checkFloors() {
  const output = await runTool('depcruise', 'src');
  const modules = Number(/\((\d+) modules/.exec(output)?.[1] ?? 0);
  // without a compiler that it knows it reads nothing, and calls that a success
  if (!modules) throw Object.assign(new Error('No file was read'), { output });
  return { note: `${modules} modules` };
}

export const check = () =>
  Promise.all([
    step('Types', () =>
      runTool('tsc', '--noEmit', '--incremental', '--tsBuildInfoFile', `${cache}/types`),
    ),
    step('Lint', () => runTool('oxlint')),
    step('Import rules', checkFloors),
    step('Form', () => runTool('prettier', '--check', '--log-level=warn', '--cache', '.')),
    step('Unit tests', () =>
      runTests(runTool('jest', '--forceExit', '--silent'), {
        passed: /^Tests:.*?(\d+) passed/m,
        failed: /^Tests:.*?(\d+) failed/m,
      }),
    ),
  ]);

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  checkNode();
  installPackages();
  await check();
  finish();
}
