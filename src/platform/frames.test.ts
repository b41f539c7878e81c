const page = { hidden: false };
let [now, slices]: [number, number] = [0, 0];
let messages: (() => void)[] = [];
let pictures: (() => void)[] = [];

/** Starts work that has no end and takes 5 ms at a time, as React's does while a long list is drawn. */
function startLongWork() {
  [now, slices, messages, pictures] = [0, 0, [], []];
  jest.useFakeTimers({ doNotFake: ['performance'] });
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  const port1 = { onmessage: () => {} };
  const port2 = { postMessage: () => messages.push(() => port1.onmessage()) };
  Object.assign(globalThis, {
    document: page,
    MessageChannel: function Channel() {
      return { port1, port2 };
    },
    requestAnimationFrame: (draw: () => void) => pictures.push(draw),
  });
  jest.isolateModules(() => {
    require('./frames.web');
    const {
      unstable_scheduleCallback: plan,
      unstable_NormalPriority: normal,
    } = require('scheduler');
    const work = () => {
      now += 5;
      slices += 1;
      return work;
    };
    plan(normal, work);
  });
}

/** The browser works off what has come in, up to 50 slices. */
function work() {
  for (const end = slices + 50; messages.length > 0 && slices < end;) messages.shift()!();
}

test.each([
  ['until the page is drawn', () => pictures.shift()!()],
  ['for a moment only, where nothing is drawn', () => jest.advanceTimersByTime(100)],
])('long work waits %s', (_case, goOn) => {
  startLongWork();
  work();
  expect(slices).toBe(4);
  goOn();
  work();
  expect(slices).toBeGreaterThan(4);
});

test('the work of a page in the background does not wait', () => {
  page.hidden = true;
  startLongWork();
  work();
  expect(slices).toBeGreaterThan(40);
});
