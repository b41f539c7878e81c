import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mails, ownerOf } from '../demo/admin/access';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import {
  button,
  choosePicture,
  codeOf,
  leavePreview,
  listShops,
  showToCamera,
  withoutNews,
} from './merchant';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Signs in by e-mail from the shop's card or, once the sheet is open, from there. */
async function signIn(page: Page) {
  const before = mails().length;
  await button(page, 'Continue with email').click();
  const field = page.getByRole('textbox');
  await field.waitFor();
  assert.equal(mails().length, before + 1);
  await field.fill(mails()[0]!.code);
  await tab(page, 'Dashboard').waitFor();
}

test('two shops: each is previewed and worked on with its own tokens, and one goes', async ({
  page,
  demo,
}) => {
  withoutNews();
  await showToCamera(page);
  await listShops(page, hosts.shop);
  await page.goto('/');
  await button(page, 'Dashboard').click();
  await signIn(page);

  // from the first shop's tabs into the preview of another one, and back
  await page.goBack();
  await button(page, 'Scan now').click();
  await choosePicture(page, codeOf(hosts.garden));
  await page.getByText('Windowsill Fig').waitFor();
  await leavePreview(page);
  const cards = page.getByTestId('PreviewButton');
  await cards.nth(1).waitFor();

  await cards.nth(1).click();
  await page.getByText('Stay in, slowly').waitFor();
  assert.equal(await page.getByText('Windowsill Fig').count(), 0);
  await leavePreview(page);

  await button(page, 'Remove: Moss & Fern').click();
  await button(page, 'Remove: Moss & Fern').waitFor({ state: 'detached' });
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  const tokens = new Set(demo.requests().map(({ token }) => token));
  for (const token of tokens) if (ownerOf(token) === hosts.garden) assert(!stored.includes(token!));

  const pairs = demo.requests().map(({ shop, token }) => [ownerOf(token), shop]);
  const named = pairs.filter(([owner, shop]) => owner && shop);
  assert.deepEqual(new Set(named.map(([owner]) => owner)), new Set([hosts.shop, hosts.garden]));
  assert.deepEqual(
    named.filter(([owner, shop]) => owner !== shop),
    [],
  );
});
