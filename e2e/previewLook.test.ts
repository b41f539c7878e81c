import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { test } from './browser';
import { button, openTab, says, withoutNews } from './merchant';

/** Colour and font of the dashboard's button. */
const lookOf = (page: Page) =>
  button(page, 'Preview').evaluate((element) => [
    getComputedStyle(element).backgroundColor,
    getComputedStyle(element.querySelector('[dir]')!).fontFamily,
  ]);

test('merchants’ screens keep Quenlo’s look over any shop, also one with a colour that is none', async ({
  page,
}) => {
  withoutNews();
  await openTab(page, 'Dashboard');
  const own = await lookOf(page);
  await page.getByRole('tab', { name: 'Edit app' }).click();
  await button(page, /^Branding/).click();
  const background = page.getByLabel('Background color', { exact: true });
  await background.last().fill('#C00000');
  await background.first().fill('#12345');

  await button(page, 'Preview').click();
  await says(page, 'Stay in, slowly');
  await button(page, 'Actions').click();
  await button(page, 'Exit preview mode').click();
  await button(page, 'Save').click();
  await button(page, 'Publish').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  assert.deepEqual(await lookOf(page), own);
});
