// Node in place of a phone's engine. `askHost` writes a line and waits for one, as play.ts expects it of both.
const { readFileSync, readSync, writeSync } = require('node:fs');
const vm = require('node:vm');

const buffer = Buffer.alloc(1 << 20);
const pause = new Int32Array(new SharedArrayBuffer(4));
let rest = '';
function readMore() {
  try {
    const length = readSync(4, buffer);
    if (!length) process.exit();
    rest += buffer.toString('latin1', 0, length);
  } catch (error) {
    if (error.code !== 'EAGAIN') throw error;
    Atomics.wait(pause, 0, 0, 2);
  }
}
function askHost(line) {
  writeSync(3, `${line}\n`);
  while (!rest.includes('\n')) readMore();
  const end = rest.indexOf('\n') + 1;
  const answer = rest.slice(0, end);
  rest = rest.slice(end);
  return answer;
}

process.on('unhandledRejection', () => {}); // a phone lets them pass
// else the app brings a Promise of its own, and so does what reports its errors
const HermesInternal = { hasPromise: () => true, enablePromiseRejectionTracker() {} };
const phone = vm.createContext({ askHost, setTimeout, TextEncoder, atob, HermesInternal });
vm.runInContext(readFileSync(process.argv[2], 'utf8'), phone, { filename: process.argv[2] });
