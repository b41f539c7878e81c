import assert from 'node:assert/strict';
import { placeOf } from './atRest';
import { test } from './browser';

test('a photo is picked, cropped, stored, viewed and removed', async ({ page, demo }) => {
  await page.goto('/?gallery=uploads');
  await page.getByText('Recommended size').click();
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload', exact: true }).last().click();
  await (await picker).setFiles('assets/icon.png');

  const done = page.getByRole('button', { name: 'Done' });
  await done.waitFor();
  await page.getByRole('button', { name: 'Rotate' }).click();
  await done.click();
  await page.getByRole('button', { name: 'Edit' }).nth(2).waitFor();
  assert.equal(demo.requests({ path: 'uploads/image' }).length, 1);

  await page.getByRole('button', { name: 'Edit' }).first().click();
  await page.getByRole('button', { name: 'View image' }).click();
  await placeOf(page.getByRole('dialog').getByRole('button', { name: 'Close' }).last());
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Edit' }).first().click();
  await page.getByRole('button', { name: 'Remove' }).click();
  await page.getByText('Recommended size').waitFor();
});

test('pictures over the full screen: keys turn the page, a double click enlarges', async ({
  page,
}) => {
  await page.goto('/?gallery=pictures');
  await page.getByRole('button', { name: 'View full screen' }).click();
  await page.getByText('2 / 3').waitFor();
  await page.keyboard.press('ArrowRight');
  await page.getByText('3 / 3').waitFor();

  await page.mouse.dblclick(250, 300);
  await placeOf(page.getByRole('dialog').locator('img').last());
  await page.mouse.move(200, 400); // an enlarged picture moves, the page stays
  await page.mouse.down();
  await page.mouse.move(320, 400, { steps: 8 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  await page.getByText('3 / 3').waitFor();

  await page.keyboard.press('Escape');
  await page.getByText('3 / 3').waitFor({ state: 'detached' });
});

test(
  'in a language written from right to left the next picture lies at the left',
  {
    locale: 'ar',
  },
  async ({ page }) => {
    await page.goto('/?gallery=pictures');
    await page.getByRole('button', { name: 'View full screen' }).click();
    await page.getByText('2 / 3').waitFor();
    await placeOf(page.getByRole('dialog').locator('img').last());
    await page.mouse.move(150, 400);
    await page.mouse.down();
    await page.mouse.move(300, 400, { steps: 8 });
    await page.mouse.up();
    await page.getByText('3 / 3').waitFor();
    await page.keyboard.press('ArrowRight');
    await page.getByText('2 / 3').waitFor();
  },
);
