// Makes a fresh clone ready to run. Uses nothing but Node itself, since it works before any package is there.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));

/** Ends the command with a message for the person who started it. */
export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** Stops when Node.js is too old. */
export function checkNode() {
  const needed = /\d[\d.]*/.exec(readJson('package.json').engines.node)[0];
  const numbers = (version) => version.replace('v', '').split('.').map(Number);
  const [here, least] = [numbers(process.version), numbers(needed)];
  const first = here.findIndex((part, i) => part !== least[i]);
  if (here[first] < least[first])
    stop(
      `Quenlo needs Node.js ${needed} or newer; this is ${process.version}.\nInstall a newer one (https://nodejs.org) and run the command again.`,
    );
}

/** Whether node_modules holds what the lock file names. Optional packages are for other systems, or not at all. */
function isInstalled() {
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const there = readJson('node_modules/.package-lock.json').packages;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, { optional, version }]) => !path || optional || there[path]?.version === version,
  );
}

function runNpm(...options) {
  const script = process.env.npm_execpath; // absent when this was started without npm
  const [npm, ...first] = script ? [process.execPath, script] : ['npm'];
  const { status, stdout, stderr, error } = spawnSync(npm, [...first, ...options], {
    encoding: 'utf8',
  });
  const output = `${stdout ?? ''}${stderr ?? ''}${error ?? ''}`;
  const isCutOff =
    /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH|ENOTCACHED/.test(output);
  return { isDone: status === 0, isCutOff, output };
}

/** Installs the packages that are missing. */
export function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages. This takes about a minute, and only happens after a change.');
  // Without a connection npm would try every single package for minutes; its cache may hold them all the same.
  const { isCutOff } = runNpm('ping', '--fetch-retries=1', '--fetch-retry-mintimeout=1000');
  const options = ['--no-audit', '--no-fund', '--loglevel=error', `--offline=${isCutOff}`];
  const result = runNpm('ci', ...options);
  if (result.isDone) return;
  if (result.isCutOff)
    stop(
      'The packages could not be fetched: npm got no connection.\nCheck the network (behind a proxy: `npm config set proxy …`) and run the command again.',
    );
  stop(`${result.output}\nThe packages could not be installed; npm says why above.`);
}
