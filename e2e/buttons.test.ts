import assert from 'node:assert/strict';
import { test } from './browser';

test('a busy button keeps the focus', async ({ page }) => {
  await page.goto('/?gallery=buttons');
  const add = page.getByTestId('add');
  await add.press('Enter');
  await page.locator('[data-testid=add][aria-disabled=true]').waitFor();
  assert.ok(await add.evaluate((node) => node === document.activeElement));
  await page.locator('[data-testid=add]:not([aria-disabled])').waitFor();
  await page.keyboard.press('Tab');
  assert.equal(await page.evaluate(() => document.activeElement?.textContent), 'Save to wishlist');
});

test('a small control takes presses on 44 points', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await page.getByRole('button', { name: 'Sheet with snap points' }).click();
  const sheet = page.getByRole('dialog', { name: 'Delivery' });
  const close = sheet.getByRole('button', { name: 'Close' });
  await close.click({ trial: true }); // it has come to rest
  const { x = 0, y = 0, width = 0, height = 0 } = (await close.boundingBox()) ?? {};
  assert.deepEqual([width, height], [20, 20]);
  await page.mouse.click(x + width / 2 - 21, y + height / 2 + 21);
  await sheet.waitFor({ state: 'detached' });
});
