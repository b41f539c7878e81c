import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { placeOf } from './atRest';
import { test } from './browser';

const arabic = { locale: 'ar' };

/** Where the letters of a text end; they may fill only a part of their box. */
const endOf = (text: Locator) =>
  text.evaluate((node) => {
    const letters = document.createRange();
    letters.selectNodeContents(node);
    return letters.getBoundingClientRect().right;
  });

test(
  'on an Arabic device English texts begin where the page’s lines do',
  arabic,
  async ({ page }) => {
    for (const [gallery, words] of [
      ['text', 'Italic, as quotes are set'],
      ['html', 'Wash cold.'], // written by a merchant
    ]) {
      await page.goto(`/?gallery=${gallery}`);
      const end = await endOf(page.getByText(words!));
      assert.ok(end > 370, `"${words}" begins at ${end}`);
    }
  },
);

/** The middle of a thing. */
const middleOf = async (thing: Locator) => {
  const { x, width } = await placeOf(thing);
  return x + width / 2;
};

test('and lines lie below what they mark', arabic, async ({ page, demo }) => {
  const merge = { data: { settings: { header_type: 'lumen' } } };
  demo.rule({ path: 'app-design/branding', merge });
  await page.goto('/collections/all');
  const tab = page.getByRole('tab', { name: 'Living' });
  await tab.click();
  const line = page.getByRole('tablist').locator(':scope > :last-child');
  assert.ok(Math.abs((await middleOf(line)) - (await middleOf(tab))) < 2, 'the line of the tabs');

  await page.goto('/collections/clothing');
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('button', { name: 'Price' }).click();
  const highest = page.getByRole('slider', { name: 'Highest price' });
  for (let step = 0; step < 6; step += 1) await highest.press('ArrowRight');
  const thumbs = [highest, page.getByRole('slider', { name: 'Lowest price' })];
  const [left, right] = await Promise.all(thumbs.map(middleOf));
  const stretch = page
    .locator('div:has(> div > [role=slider])')
    .last()
    .locator(':scope > :nth-child(2)');
  const box = await placeOf(stretch);
  assert.ok(Math.abs(box.x - left!) < 3, `the price begins at ${box.x}, not at ${left}`);
  assert.ok(Math.abs(box.x + box.width - right!) < 3, 'the price ends elsewhere');
});
