import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mails, ownerOf } from '../demo/admin/access';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { button, leavePreview, listShops, withoutNews } from './merchant';

/** Signs in with the next code that is sent by e-mail. */
async function signIn(page: Page, address: string) {
  await button(page, 'Continue with email').click();
  await page.getByText(address).waitFor();
  await page.getByRole('textbox').fill(mails()[0]!.code);
}

/** Looks at the shop from its dashboard, which has figures again afterwards. */
async function preview(page: Page, goods: string, figure: string) {
  await page.getByText(figure).first().waitFor();
  await button(page, 'Preview').click();
  await page.getByText(goods).first().waitFor();
  await leavePreview(page);
  await page.getByText(figure).first().waitFor();
}

test('two shops: each is worked on and previewed with its own tokens, until the first is removed', async ({
  page,
  demo,
}) => {
  withoutNews();
  await listShops(page, hosts.shop, hosts.garden);
  await page.goto('/');
  await button(page, 'Dashboard').first().click();
  await signIn(page, 'hello@linden-loft.test');
  await preview(page, 'Stay in, slowly', 'Total sales');

  await button(page, 'Linden & Loft').click();
  await button(page, 'Moss & Fern').click();
  await signIn(page, 'hello@moss-fern.test');
  await preview(page, 'Windowsill Fig', 'Apps are not published yet');
  assert.equal(await page.getByText('Total sales').count(), 0);

  await page.reload(); // the next start opens on the list
  await button(page, 'Remove: Linden & Loft').click();
  await button(page, 'Remove: Linden & Loft').waitFor({ state: 'detached' });
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  const merchants = new Set(demo.requests().map(({ token }) => token));
  const isKept = (domain: string) =>
    [...merchants].some((token) => token && ownerOf(token) === domain && kept.includes(token));
  assert.deepEqual([isKept(hosts.shop), isKept(hosts.garden)], [false, true]);

  const pairs = demo.requests().map(({ shop, token }) => `${shop} with ${ownerOf(token)}`);
  const ofOne = (domain: string) => `${domain} with ${domain}`;
  const named = new Set(pairs.filter((pair) => !pair.includes('undefined')));
  assert.deepEqual([...named].sort(), [ofOne(hosts.garden), ofOne(hosts.shop)]);
});
