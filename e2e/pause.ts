import type { Page } from 'playwright-core';

/** As long as the app takes a second press for a slip of the finger, by the page's own clock: a busy page is late. */
export const pause = (page: Page) =>
  page.evaluate(() => new Promise<void>((done) => void setTimeout(done, 500)));
