import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { test } from './browser';

const focused = (page: Page) =>
  page.evaluate(() => {
    const { ariaLabel, textContent } = document.activeElement ?? {};
    return ariaLabel || textContent;
  });

test('choices are one stop of the Tab key, and the arrow keys choose', async ({ page }) => {
  await page.goto('/?gallery=inputs');
  const radio = (name: string) => page.getByRole('radio', { name, checked: true });
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  await page.getByRole('checkbox', { name: 'Send me news' }).focus();
  await page.keyboard.press('Tab');
  assert.equal(await focused(page), 'Newest first');
  await page.keyboard.press('ArrowDown');
  await radio('Price').waitFor();
  await page.keyboard.press('ArrowDown'); // past one that is off
  await radio('Newest').waitFor();

  await page.keyboard.press('Tab');
  assert.equal(await focused(page), 'Manual');
  await page.keyboard.press('ArrowRight');
  await tab('Automated').waitFor();
  assert.equal(await focused(page), 'Automated');
});

test('arrow keys lead from row to row where a press closes the sheet', async ({ page }) => {
  await page.goto('/collections/clothing');
  for (const sheet of [/^Sort by/, /^Filter/]) {
    await page.getByRole('button', { name: sheet }).click();
    const rows = page.getByRole('dialog').getByRole('radio');
    await rows.first().focus();
    await page.keyboard.press('ArrowDown');
    assert.equal(await focused(page), await rows.nth(1).textContent());
    await page.keyboard.press('Escape');
    await rows.first().waitFor({ state: 'hidden' });
  }
});

test('the days that are open can be reached in every month', async ({ page }) => {
  await page.clock.setFixedTime(new Date('2024-03-20T12:00'));
  await page.goto('/?gallery=calendars'); // open from today, for 45 days
  const next = page.getByRole('button', { name: 'Next month' }).first();
  await next.press('Enter');
  await next.press('Enter');
  await page.keyboard.press('Tab');
  assert.match((await focused(page)) ?? '', /May 4, 2024/);
  await page.keyboard.press('ArrowLeft');
  assert.match((await focused(page)) ?? '', /May 3, 2024/);
});

test('the Tab key stays out of the tabs that are not in front', async ({ page }) => {
  await page.goto('/');
  const home = page.getByRole('button', { name: 'Search product' });
  await home.focus();
  const left = (await home.elementHandle())!;
  const isInReach = () =>
    left.evaluate((element) => {
      (document.activeElement as HTMLElement).blur();
      (element as HTMLElement).focus();
      return document.activeElement === element;
    });
  assert.ok(await isInReach());
  await page.getByRole('tab').nth(1).click();
  await page.getByRole('tab', { selected: true }).and(page.getByRole('tab').nth(1)).waitFor();
  assert.ok(!(await isInReach()));
  await page.getByRole('tab').first().click();
  await home.waitFor();
  assert.ok(await isInReach());
});
