import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { test } from './browser';
import { bill, buy, messages, mouse, openShop, reported } from './shopper';

/** The first request of each kind gets lost, on its way or with its answer. */
async function loseEachOnce(page: Page, isActed: boolean) {
  const kinds = new Set<string>();
  await page.route('**/demo/**', async (route) => {
    const request = route.request();
    const [, operation = ''] = /\b(?:query|mutation) (\w+)/.exec(request.postData() ?? '') ?? [];
    const kind = [request.method(), new URL(request.url()).pathname, operation].join(' ');
    if (kinds.has(kind)) return route.continue();
    kinds.add(kind);
    if (isActed) await route.fetch({ maxRedirects: 0 });
    return route.abort();
  });
}

const pageFailed = 'Something went wrong. Please try again later.';

/** Presses a button whenever there is one, until the page is closed. */
async function insist(button: Locator) {
  try {
    for (;;) await button.click({ timeout: 0 });
  } catch {
    // closed
  }
}

for (const isActed of [false, true]) {
  const what = isActed ? 'answer' : 'request';
  test(`a purchase on which the first ${what} of each kind is lost`, async ({ page, demo }) => {
    const toasts = await openShop(page);
    await loseEachOnce(page, isActed);
    const form = page.frameLocator('iframe').locator('form', { hasText: 'did not go through' });
    void insist(form.getByRole('button'));
    void insist(page.getByRole('button', { name: 'Try again' }));
    assert.deepEqual(await buy(page, mouse), bill);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // pictures may still be on their way
    const told = [...messages, pageFailed, pageFailed]; // the checkout and its last page came late
    assert.deepEqual([toasts, reported(demo)], [told, isActed ? [79.2] : []]);
  });
}
