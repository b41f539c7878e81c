// `npm start` starts the app with its demo shop, for a browser; `npm run preview` the preview build, which names no shop.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { checkNode, installPackages, stop } from './prepare.mjs';
import { developmentSettings, findFaults } from './settings.mjs';

const usualPort = 8081;

const isFree = (port, host) =>
  new Promise((resolve) => {
    const probe = createServer().once('error', () => resolve(false));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });

async function findPort() {
  let port = usualPort;
  while (!(await isFree(port)) || !(await isFree(port, '127.0.0.1'))) port++;
  if (port !== usualPort) console.log(`Port ${usualPort} is busy, so this one uses ${port}.`);
  return port;
}

/** Waits until the page and its script are there, so that the browser shows the app at once. */
async function waitForApp(address) {
  const ask = (url) => fetch(url).catch(() => undefined);
  let page;
  while (!(page = await ask(address))?.ok) await new Promise((later) => setTimeout(later, 200));
  const [, script] = /<script src="([^"]+)"/.exec(await page.text()) ?? [];
  return Boolean(script && (await ask(new URL(script, address)))?.ok);
}

checkNode();
const faults = findFaults();
if (faults.length) stop(faults.join('\n'));
installPackages();

const port = await findPort();
const address = `http://localhost:${port}`;
console.log('Starting the app …');
const isPreview = process.argv[2] === 'preview';
const { CI: _, ...settings } = developmentSettings(isPreview); // CI would stop live changes
const server = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port)],
  {
    env: {
      ...settings,
      ...(process.stdout.isTTY && { FORCE_COLOR: '1' }),
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
      EXPO_NO_TELEMETRY: '1',
    },
    stdio: ['ignore', 'pipe', 'inherit'], // without a terminal of its own it asks no questions
  },
);
let chatter = ''; // of interest only when the start fails
const collect = (part) => (chatter += part);
server.stdout.on('data', collect);
server.on('exit', (code) => {
  if (code) console.log(chatter);
  process.exit(code ?? 0);
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => server.kill(signal));
process.on('exit', () => server.kill()); // also when an error ends this

const isBuilt = await waitForApp(address);
server.stdout.off('data', collect).pipe(process.stdout);
const isDemo = settings.EXPO_PUBLIC_DEMO === '1';
// the preview app stands beside codes to sign in with
const place = isDemo && isPreview ? `${address}/demo/merchants/` : address;
const account =
  isDemo && !isPreview ? '  Sign in as ada@quenlo.test with the password demo1234\n' : '';
if (isBuilt) console.log(`\n  Open ${place}\n${account}  Ctrl+C stops it.\n`);
else
  console.log(`${chatter}\nThe app does not build yet: see above. Mend it, then open ${place}\n`);
