import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { button, openTab } from './merchant';

/** From the dashboard to the page that tells more of one kind of figures. */
async function openFigures(page: Page, kind: string) {
  await button(page, 'View more').click();
  await button(page, `View more: ${kind}`).click();
  await button(page, `View more: ${kind}`).waitFor({ state: 'hidden' });
}
const choose = (page: Page, period: string) => page.getByRole('radio', { name: period }).click();
const money = (amount: number) =>
  `$${amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`;

interface Sales {
  total_revenue: number;
  data_chart: { key: string; revenue: number }[];
}

test('ninety days of sales agree with the server to the cent, and a single day needs no line', async ({
  page,
}) => {
  await openTab(page, 'Dashboard');
  await openFigures(page, 'Overview');
  await button(page, 'Show numbers: Total sales').waitFor(); // those of the first period
  const answer = page.waitForResponse(/report\/revenue/);
  await choose(page, 'Last 90 days');
  const { data }: { data: Sales } = await (await answer).json();
  await page.getByText(money(data.total_revenue), { exact: true }).waitFor();

  await button(page, 'Show numbers: Total sales').click();
  const table = page.getByRole('table', { name: 'Total sales' });
  const shown = await table.getByRole('cell').allTextContents();
  assert.equal(shown.length, 90);
  assert.deepEqual(
    shown,
    data.data_chart.map(({ revenue }) => money(revenue)),
  );

  await choose(page, 'Yesterday');
  await page.getByText('Android', { exact: true }).filter({ visible: true }).first().waitFor();
  assert.equal(await button(page, /^Show numbers/).count(), 0);
});

test('what could not be read says so until it is there; a shop without sales has no data', async ({
  page,
  demo,
}) => {
  const published = { type: 'ios', status: 'published', step: 5, developer_account_from: 'quenlo' };
  demo.rule({ path: 'app-status', merge: { data: [published] } });
  demo.rule({ path: 'report/revenue', lost: true, times: 1 });
  await openTab(page, 'Dashboard', hosts.garden);
  await button(page, 'Try again').first().click();
  await page.getByText('No data found.').waitFor();
  assert.equal(await page.getByText('This could not be loaded.').count(), 0);
});
