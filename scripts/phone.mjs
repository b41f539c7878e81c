// `npm run phone`: builds the phone's script and starts it in Node, or on the engine that HERMES names (see phone/).
import { realpathSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { exportForPhoneTests } from './builds.mjs';
import { checkNode, installPackages } from './prepare.mjs';
import { finish, run, runTests, step } from './steps.mjs';

const options = ['--import', 'tsx', '--test', '--test-reporter=spec', 'phone/phone.test.ts'];

export async function provePhoneScript() {
  if (await step("Builds for the phone's script", exportForPhoneTests))
    await step("The phone's script", () =>
      runTests(run(process.execPath, options), {
        passed: /^ℹ pass (\d+)/m,
        failed: /^ℹ fail (\d+)/m,
      }),
    );
}

if (import.meta.url === pathToFileURL(realpathSync(process.argv[1])).href) {
  checkNode();
  installPackages();
  await provePhoneScript();
  finish();
}
