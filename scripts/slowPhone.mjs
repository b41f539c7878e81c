// A phone with a slow processor, in Chromium: a finger scrolls its pages, and it tells how that went.
import { chromium } from 'playwright-core';

const SLOWDOWN = 4;
const wait = (time) => new Promise((done) => setTimeout(done, time));

/** Opens a page; `pieces` selects what its list is made of. */
export async function openOnSlowPhone(executablePath, address, pieces) {
  const browser = await chromium.launch({ executablePath });
  const viewport = { width: 390, height: 844 };
  const page = await browser.newPage({ viewport, hasTouch: true, isMobile: true, locale: 'en-US' });
  const device = await page.context().newCDPSession(page);
  await page.goto(address);
  await page.locator(pieces).locator('visible=true').first().waitFor();
  await page.waitForLoadState('networkidle');
  await device.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.evaluate(followFrames, pieces);

  const touch = (type, y) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 20, y }] : [] });
  /** Up over half the screen in an eighth of a second; the page runs on by itself. */
  async function flick() {
    const events = [touch('touchStart', 700)];
    for (let y = 650; y >= 300; y -= 50) {
      await wait(16);
      events.push(touch('touchMove', y));
    }
    await Promise.all([...events, touch('touchEnd')]);
    await wait(1000);
  }

  return {
    close: () => browser.close(),
    /** From the top to the end. Gives the length of each frame and how many pieces were there at most. */
    async scrollDown() {
      await page.evaluate(() => window.measured.start());
      for (let [place, rests] = [0, 0]; rests < 4;) {
        await flick();
        const now = await page.evaluate(() => window.measured.place());
        rests = Math.abs(now - place) < 2 ? rests + 1 : 0;
        place = now;
      }
      return page.evaluate(() => window.measured.stop());
    },
    /** Megabytes of the app's own data, without what can be thrown away. */
    async readMemory() {
      await wait(2000);
      for (let times = 0; times < 3; times += 1) await device.send('HeapProfiler.collectGarbage');
      return (await device.send('Runtime.getHeapUsage')).usedSize / 1e6;
    },
  };
}

/** Runs inside the page. */
function followFrames(pieces) {
  const list = document
    .elementsFromPoint(195, 500)
    .flatMap((node) => {
      const around = [];
      for (let each = node; each; each = each.parentElement) around.push(each);
      return around;
    })
    .find((node) => /auto|scroll/.test(getComputedStyle(node).overflowY));
  const count = () => [...document.querySelectorAll(pieces)].filter((n) => n.offsetHeight).length;
  let [frames, most, last, request] = [[], 0, 0, 0];
  const follow = (time) => {
    frames.push(time - last);
    last = time;
    if (frames.length % 10 === 0) most = Math.max(most, count());
    request = requestAnimationFrame(follow);
  };
  window.measured = {
    place: () => list.scrollTop,
    start: () => {
      list.scroll({ top: 0, behavior: 'instant' });
      [frames, most, last] = [[], 0, performance.now()];
      request = requestAnimationFrame(follow);
    },
    stop: () => {
      cancelAnimationFrame(request);
      return { frames, most, length: list.scrollHeight };
    },
  };
}
