// Tests of the built app in Chromium, the demo shop beside it. `npm run browser cart` runs cart.test.ts:
//
//   test('a full shelf', async ({ page, demo }) => {
//     demo.rule({ operation: 'getProducts', delay: 2000 }); // slow, failing or changed answers: see demo/control.ts
//     await page.goto('/');
//     await page.getByRole('heading', { name: 'Mugs' }).waitFor();
//   });
//
// Each test gets an empty browser and a shop as on its first day. It fails on errors of the page and on requests that
// leave the demo, and then keeps its last picture in dist/screens. `{ touch: true }` as second argument gives a finger.
//
// Machines differ in speed: `placeOf` (atRest.ts) measures what moves once it rests, and a `pause` parts two presses.
import { after, before, test as add } from 'node:test';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { control } from '../demo/control';
import { serve } from '../demo/serve';

interface Tools {
  page: Page;
  demo: typeof control;
  /** Errors of the page so far. A test that provokes one takes it out. */
  errors: string[];
}

/** Tests end before it pays to compile their pages' code well. */
const args = ['--js-flags=--no-maglev,--no-opt'];

let browser: Browser;
let server: Awaited<ReturnType<typeof serve>>;

before(async () => {
  server = await serve(process.env.DEMO_BUILD ?? 'dist/demo');
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH, args });
});
after(async () => {
  await browser?.close();
  await server?.close();
});

/** Collects what a person would not see but a developer should. */
function watch(context: BrowserContext, home: string) {
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(String(error.error().stack)));
  context.on('console', (message) => {
    const isOurs = message.type() === 'error' && !message.text().startsWith('Failed to load');
    if (isOurs) errors.push(message.text());
  });
  context.on('request', (request) => {
    const url = request.url();
    if (url.startsWith('http') && !url.startsWith(home)) errors.push(`Asked the real ${url}`);
  });
  return errors;
}

type Test = (tools: Tools) => Promise<void>;
interface Options {
  touch?: boolean;
  /** The language of the device. */
  locale?: string;
}
/** A machine may be slow, a test must end. */
const limits = { step: 60_000, test: 300_000 };

export function test(name: string, ...rest: [Test] | [Options, Test]) {
  const [{ touch = false, locale = 'en-US' }, work] = rest.length === 2 ? rest : [{}, rest[0]];
  add(name, { timeout: limits.test }, async () => {
    control.reset();
    const baseURL = `http://localhost:${server.port}`;
    const viewport = { width: 390, height: 844 };
    const phone = { hasTouch: touch, isMobile: touch };
    const context = await browser.newContext({ baseURL, viewport, ...phone, locale });
    context.setDefaultTimeout(limits.step);
    const errors = watch(context, baseURL);
    const lost: string[] = [];
    context.on('requestfailed', (request) =>
      lost.push(`No answer: ${request.url()} ${request.failure()?.errorText}`),
    );
    const page = await context.newPage();
    try {
      await work({ page, demo: control, errors });
      if (errors.length) throw new Error('The page reported errors');
    } catch (error) {
      for (const text of [...errors, ...lost]) console.error(text);
      const picture = `dist/screens/${name.replace(/[^\p{L}\d]+/gu, '-')}.png`;
      await page.screenshot({ path: picture }).catch(() => undefined);
      throw error;
    } finally {
      // a route that still waits for its answer would fail when the page is gone
      for (const each of [page, context]) await each.unrouteAll({ behavior: 'ignoreErrors' });
      await context.close();
    }
  });
}
