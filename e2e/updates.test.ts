import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { control } from '../demo/control';
import { test } from './browser';

/** Opens the shop when there is a new version of the app. */
async function openWithUpdate(page: Page, demo: typeof control, is_mandatory = false) {
  const update_info = { is_available: true, is_mandatory };
  demo.rule({ path: 'update_check', merge: { update_info } });
  await page.goto('/');
  await page.getByText('New app version available').waitFor();
}
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const version = (page: Page, label: string) => page.getByText(`1.0.0${label}`, { exact: true });

async function download(page: Page) {
  await press(page, 'Update now');
  await page.getByText('App update success').waitFor();
}

test('an update fails, is tried again, and runs when the shopper says so', async ({
  page,
  demo,
}) => {
  await openWithUpdate(page, demo, true);
  const decline = page.getByRole('button', { name: 'Cancel' });
  assert.equal(await decline.count(), 0);
  demo.rule({ path: 'packages', status: 500, times: 1 });
  await press(page, 'Update now');
  await page.getByText('The update could not be downloaded. Please try again.').waitFor();
  await decline.waitFor(); // a server that can't deliver keeps nobody out

  await press(page, 'Update now');
  const progress = page.getByRole('progressbar', { name: 'Download' });
  await page.waitForFunction(
    (bar) => Number(bar?.getAttribute('aria-valuenow')) > 20,
    await progress.elementHandle(),
  );
  await Promise.all([page.waitForEvent('load'), press(page, "Let's continue")]);
  await page.goto('/setting');
  await version(page, ' (build v2)').waitFor();
});

test('an update that nobody starts is there at the next return to the app', async ({
  page,
  demo,
}) => {
  await openWithUpdate(page, demo);
  await download(page);
  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
  await Promise.all([page.waitForEvent('load'), page.evaluate(comeBack)]);
  await page.goto('/setting');
  await version(page, ' (build v2)').waitFor();
});

test('an update with which the app does not start is taken back, and not offered again', async ({
  page,
  demo,
  errors,
}) => {
  await openWithUpdate(page, demo);
  await download(page);
  await page.addInitScript(() => {
    if (sessionStorage.getItem('healed')) return;
    window.getComputedStyle = () => {
      throw new Error('a fault of the update');
    };
  });
  await press(page, "Let's continue");
  await page.getByText('Something went wrong').waitFor();
  assert.ok(errors.splice(0).every((error) => error.includes('a fault of the update')));

  await page.evaluate(() => sessionStorage.setItem('healed', 'yes'));
  await page.goto('/setting');
  await version(page, '').waitFor();
  assert.equal(await page.getByText('New app version available').count(), 0);
});
