// Finds a Chromium for the browser tests, and installs one where there is none.
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './steps.mjs';

/** Chromium without windows, which draws the same pages with half the work. */
const shell = 'chromium-headless-shell';
const names = [shell, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const findOnPath = (...wanted) =>
  process.env.PATH.split(delimiter)
    .flatMap((folder) => wanted.map((name) => join(folder, name)))
    .find(existsSync);

async function installFromDebian() {
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  await run('apt-get', ['update'], { env });
  await run('apt-get', ['install', '-y', '--no-install-recommends', shell, 'fonts-liberation'], {
    env,
  });
  return findOnPath(shell);
}

async function download() {
  await run(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium']);
  const { chromium } = await import('playwright-core');
  return chromium.executablePath();
}

/** The path of a Chromium: the one in CHROMIUM_PATH, the best that is here, or a new one. */
export async function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names no file: ${chosen}`);
  const isDebianRoot = existsSync('/etc/debian_version') && process.getuid() === 0;
  const ways = [
    () => chosen || findOnPath(shell),
    isDebianRoot && installFromDebian,
    () => findOnPath(...names),
    download,
  ];
  let output = '';
  for (const way of ways.filter(Boolean)) {
    try {
      const path = await way();
      if (path) return path;
    } catch (error) {
      output += error.output ?? error;
    }
  }
  const message =
    'The browser tests need Chromium, and it could not be installed.\nInstall Chromium or Google Chrome, or write the path of one into CHROMIUM_PATH.';
  throw Object.assign(new Error(message), { output });
}
