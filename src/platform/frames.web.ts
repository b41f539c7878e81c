/** Milliseconds from one picture to the next. React may work on for as long while one is due. */
const TURN = 16;
/** A page that is out of sight gets no pictures, and its work must not wait for them. */
const PATIENCE = 100;

const { port1, port2 } = new MessageChannel();
let work = () => {};
port1.onmessage = () => work();

/** Since when a picture has been due. */
let due: number | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function goOn() {
  clearTimeout(timer);
  timer = undefined;
  port2.postMessage(null);
}

function askForPicture() {
  due = performance.now();
  requestAnimationFrame(() => {
    due = undefined;
    if (timer) goOn();
  });
}

/**
 * React works in slices of a few milliseconds, so that pictures can come in between. While a finger scrolls, Chromium
 * nevertheless draws only once in 100 ms as long as a next slice waits. So after a while none waits until it has drawn.
 */
function takeTurns(next: () => void) {
  work = next;
  if (due === undefined) askForPicture();
  if (document.hidden || performance.now() - due! < TURN) return goOn();
  timer = setTimeout(() => {
    due = performance.now();
    goOn();
  }, PATIENCE);
}

// React's scheduler takes this function for its slices if there is one when it is loaded, and only then.
const browser = globalThis as { setImmediate?: unknown };
const own = browser.setImmediate;
browser.setImmediate = takeTurns;
require('scheduler');
browser.setImmediate = own;
if (!own) delete browser.setImmediate;

export {};
