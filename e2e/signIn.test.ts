import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { personByEmail } from '../demo/accounts/people';
import type { control } from '../demo/control';
import { test } from './browser';
import { newAccounts, plugin, signInOnPage } from './member';

/** Opens the wishlist of a shop that shows it to customers only. */
async function askForWishlist(page: Page, demo: typeof control) {
  const merge = { data: { plugins: [plugin('wishlist_require_login')] } };
  demo.rule({ path: 'init-info', merge });
  await page.goto('/');
  await page.getByText('Wishlist', { exact: true }).click();
  await page.getByRole('dialog', { name: 'Login' }).waitFor();
}

test('a sign-in by keyboard keeps what was typed, and ends where the shopper wanted to go', async ({
  page,
  demo,
}) => {
  await askForWishlist(page, demo);
  const email = page.getByRole('textbox', { name: 'Email' });
  const password = page.getByRole('textbox', { name: 'Password' });
  await email.fill('ada@quenlo.test');
  await email.press('Enter');
  await page.waitForFunction(() => document.activeElement?.getAttribute('type') === 'password');
  await page.keyboard.type('wrong');
  await page.keyboard.press('Enter');
  await page.getByText('Invalid data. Please try again').waitFor();
  assert.equal(await page.getByRole('alert').count(), 1, 'told once');
  assert.equal(await email.inputValue(), 'ada@quenlo.test');

  // what a password manager looks for
  assert.equal(await page.locator('form input[autocomplete=username]').count(), 1);
  assert.equal(await page.locator('form input[autocomplete=current-password]').count(), 1);

  await password.fill('demo1234');
  await password.press('Enter');
  await page.waitForURL('/wishlist');
  await page.getByText('Wool Throw').last().waitFor();
});

test('a guest who follows a link to an order signs in and sees it', async ({ page }) => {
  const order = personByEmail('ada@quenlo.test')!.orders[0]!;
  await page.goto(`/order_detail/${order.id.split(/[/?]/).at(-2)}`);
  const sheet = page.getByRole('dialog', { name: 'Login' });
  await sheet.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
  await sheet.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: `#${order.number}` }).waitFor();
});

test('a shop with the new customer accounts signs in on its own page; then the one asked for opens', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'init-info', merge: { data: newAccounts } });
  demo.rule({ path: 'customer-account/install', status: 500, times: 1 });
  await page.goto('/account');
  await page.getByRole('button', { name: 'Orders' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  const google = page.frameLocator('iframe').getByRole('link', { name: 'Continue with Google' });
  await google.dblclick();
  await page.getByText('works in browsers only').waitFor();
  await signInOnPage(page, 'ada@quenlo.test');
  await page.waitForURL('/orders');
  await page.getByText('#1042').first().waitFor();
});

test('browsers that announce no navigation come back from that page, too', async ({
  page,
  demo,
}) => {
  await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: null }));
  demo.rule({ path: 'init-info', merge: { data: newAccounts } });
  await page.goto('/account');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await signInOnPage(page, 'ada@quenlo.test');
  await page.getByText('Ada Lindholm').first().waitFor();
});

test('a new customer mends what the shop refuses, and is signed in', async ({ page, demo }) => {
  await page.goto('/account/register');
  const sheet = page.getByRole('dialog', { name: 'Register' });
  const write = (name: string, text: string) =>
    sheet.getByRole('textbox', { name, exact: true }).fill(text);
  await write('First name', 'Nell');
  await write('Last name', 'Ash');
  await write('Email', 'ada@quenlo.test');
  await write('Password', 'demo1234');
  await write('Invitation code (Optional)', '');
  await page.keyboard.press('Enter');
  await sheet.getByText('Email already been taken').waitFor();
  // the account is made, but the sign-in after it gets no answer
  demo.rule({ operation: 'customerAccessTokenCreate', status: 503, times: 1 });
  await write('Email', 'nell@quenlo.test');
  await sheet.getByRole('button', { name: 'Register' }).click();
  const login = page.getByRole('dialog', { name: 'Login' });
  await login.getByText('Your account is ready').waitFor();
  await login.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  assert.equal(
    await login.getByRole('textbox', { name: 'Email' }).inputValue(),
    'nell@quenlo.test',
  );
  await page.keyboard.press('Enter');
  await login.waitFor({ state: 'hidden' });
  await page.goto('/account');
  await page.getByText('Nell Ash').first().waitFor();
});

test('a lost password: the link counts as sent when the shop says so', async ({ page, demo }) => {
  await page.goto('/account/login#recover');
  demo.rule({ operation: 'customerRecover', status: 503, times: 1 });
  const email = page.getByRole('textbox', { name: 'Email' });
  await email.waitFor();
  await page.reload(); // the screen's own address opens it again
  await email.fill('ada@quenlo.test');
  await email.press('Enter');
  await page.getByText("The shop can't be reached").waitFor();
  await email.press('Enter');
  await page.getByRole('heading', { name: 'Recovery link sent' }).waitFor();
  await page.getByRole('button', { name: /^Resend/, disabled: true }).waitFor();
  await page.getByRole('button', { name: 'Back to Home' }).click();
  await page.waitForURL('/');
});
