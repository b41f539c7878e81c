import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { control } from '../demo/control';
import { test } from './browser';

const plugin = (key: string) => ({ key, status: 1, settings: {} });

/** Opens the wishlist of a shop that shows it to customers only. */
async function askForWishlist(
  page: Page,
  demo: typeof control,
  shop: object,
  ...plugins: string[]
) {
  const merge = { data: { shop, plugins: ['wishlist_require_login', ...plugins].map(plugin) } };
  demo.rule({ path: 'init-info', merge });
  await page.goto('/');
  await page.getByText('Wishlist', { exact: true }).click();
  await page.getByRole('dialog', { name: 'Login' }).waitFor();
}

test('a sign-in by keyboard keeps what was typed, and ends where the shopper wanted to go', async ({
  page,
  demo,
}) => {
  await askForWishlist(page, demo, {});
  const email = page.getByRole('textbox', { name: 'Email' });
  const password = page.getByRole('textbox', { name: 'Password' });
  await email.fill('ada@quenlo.test');
  await email.press('Enter');
  await page.waitForFunction(() => document.activeElement?.getAttribute('type') === 'password');
  await page.keyboard.type('wrong');
  await page.keyboard.press('Enter');
  await page.getByText('This email and password don’t match').waitFor();
  assert.equal(await email.inputValue(), 'ada@quenlo.test');

  // what a password manager looks for
  assert.equal(await page.locator('form input[autocomplete=username]').count(), 1);
  assert.equal(await page.locator('form input[autocomplete=current-password]').count(), 1);

  await password.fill('demo1234');
  await password.press('Enter');
  await page.waitForURL('/wishlist');
  await page.getByText('Wool Throw').last().waitFor();
});

test('a shop with the new customer accounts signs in on its own page', async ({ page, demo }) => {
  demo.rule({ path: 'customer-account/install', status: 500, times: 1 });
  const shop = { customer_accounts_version: 'NEW_CUSTOMER_ACCOUNTS' };
  await askForWishlist(page, demo, shop, 'no_password_login');
  await page.getByRole('button', { name: 'Try again' }).click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Email').fill('ada@quenlo.test');
  await form.getByLabel('Password').fill('demo1234');
  await form.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Wool Throw').waitFor();
});
