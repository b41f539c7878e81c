// A purchase on a line that loses the first request of each kind. Each way to lose one is a file of its own: they run
// beside each other, and a slow machine has the time of a whole file for one road.
import assert from 'node:assert/strict';
import type { Locator, Page, Request } from 'playwright-core';
import { test } from './browser';
import { bill, buy, messages, mouse, openShop, reported } from './shopper';

/** The GraphQL document; in the JSON around it a line break is the two characters "\n". */
function queryOf(request: Request): string {
  try {
    return String(request.postDataJSON()?.query);
  } catch {
    return ''; // a form, or nothing
  }
}

/** Loses requests on their way, or their answers after the server has acted. */
async function loseEachOnce(page: Page, isActed: boolean) {
  const kinds = new Set<string>();
  await page.route('**/demo/**', async (route) => {
    const request = route.request();
    const [, operation = ''] = /\b(?:query|mutation) (\w+)/.exec(queryOf(request)) ?? [];
    const kind = [request.method(), new URL(request.url()).pathname, operation].join(' ');
    if (kinds.has(kind)) return route.continue();
    kinds.add(kind);
    if (isActed) await route.fetch({ maxRedirects: 0 });
    return route.abort();
  });
}

const pageFailed = 'Something went wrong. Please try again later.';

/**
 * Presses a button whenever there is one, or several, until the page is closed. It leaves the mouse alone: the shopper
 * is using that, and of two presses at once only one would arrive.
 */
async function insist(button: Locator) {
  try {
    for (;;) {
      await button.first().waitFor({ timeout: 0 });
      await button.first().dispatchEvent('click', undefined, { timeout: 0 });
      await button.page().waitForTimeout(500);
    }
  } catch {
    // closed
  }
}

export const testBadLine = (lost: 'request' | 'answer') =>
  test(`a purchase on which the first ${lost} of each kind is lost`, async ({ page, demo }) => {
    const isActed = lost === 'answer';
    const toasts = await openShop(page);
    await loseEachOnce(page, isActed);
    const form = page.frameLocator('iframe').locator('form', { hasText: 'did not go through' });
    void insist(form.getByRole('button'));
    void insist(page.getByRole('button', { name: 'Try again' }));
    assert.deepEqual(await buy(page, mouse), bill);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // pictures may still be on their way
    const told = [...messages, pageFailed]; // the checkout came late
    assert.deepEqual([toasts, reported(demo)], [told, isActed ? [79.2] : []]);
  });
