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

/** Installs the packages that are missing. */
export function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages. This takes about a minute, and only happens after a change.');
  const script = process.env.npm_execpath; // absent when this was started without npm
  const [npm, ...first] = script ? [process.execPath, script] : ['npm'];
  const patience = ['--fetch-retry-mintimeout=1000', '--fetch-retry-maxtimeout=5000'];
  const options = ['ci', '--no-audit', '--no-fund', '--loglevel=error', ...patience];
  const result = spawnSync(npm, [...first, ...options], { encoding: 'utf8' });
  if (result.status === 0) return;
  const output = `${result.stdout ?? ''}${result.stderr ?? ''}${result.error ?? ''}`;
  if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH|ENOTCACHED/.test(output))
    stop(
      'The packages could not be fetched: npm got no connection.\nCheck the network (behind a proxy: `npm config set proxy …`) and run the command again.',
    );
  stop(`${output}\nThe packages could not be installed; npm says why above.`);
}
