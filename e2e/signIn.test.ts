import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { endTokens, personByEmail } from '../demo/accounts/people';
import type { control } from '../demo/control';
import { test } from './browser';

const plugin = (key: string) => ({ key, status: 1, settings: {} });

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

/** A shop whose customers sign in on its own page, without a password. */
const newAccounts = {
  shop: { customer_accounts_version: 'NEW_CUSTOMER_ACCOUNTS' },
  plugins: [plugin('no_password_login')],
};

async function signInOnPage(page: Page, email: string) {
  const form = page.frameLocator('iframe');
  await form.getByLabel('Email').fill(email);
  await form.getByRole('button', { name: 'Continue' }).click();
}

test('a shop with the new customer accounts signs in on its own page; then the one asked for opens', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'init-info', merge: { data: newAccounts } });
  demo.rule({ path: 'customer-account/install', status: 500, times: 1 });
  await page.goto('/account');
  await page.getByRole('button', { name: 'Orders' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await signInOnPage(page, 'ada@quenlo.test');
  await page.waitForURL('/orders');
  await page.getByText('#1042').first().waitFor();
});

/** Goes to the customer's name, changes it while their tokens run out, and saves. */
async function changeName(page: Page, name: string, ...ended: Parameters<typeof endTokens>) {
  await page.getByText('Personal information').click();
  await page.getByRole('textbox', { name: 'First name' }).fill(name);
  endTokens(...ended);
  await page.getByRole('button', { name: 'Save' }).click();
}

test('tokens that run out while a customer types cost a new account nothing, an old one a sign-in', async ({
  page,
  demo,
}) => {
  await page.goto('/account');
  const logIn = page.getByRole('button', { name: 'Log in', exact: true });
  await logIn.click();
  const signIn = async () => {
    await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
    await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
    await page.keyboard.press('Enter');
  };
  await signIn();
  await changeName(page, 'Adele');
  await page.getByRole('dialog', { name: 'Login' }).waitFor();
  await signIn();
  await page.getByText('Settings saved').waitFor();
  await page.getByText('Adele Lindholm').first().waitFor();

  demo.rule({ path: 'init-info', merge: { data: newAccounts } });
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await page.waitForURL('/');
  await page.goto('/account');
  await logIn.click();
  await signInOnPage(page, 'grace@quenlo.test');
  await changeName(page, 'Gracia', 'accounts', 'storefront');
  await page.getByText('Settings saved').waitFor();
  await page.getByText('Gracia Moreau').first().waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0, 'nobody was asked');
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  assert.doesNotMatch(kept, /Lindholm|ada@quenlo/);
});

for (const isNew of [false, true])
  test(`the way to the checkout outlives the customer’s token; ${isNew ? 'new' : 'classic'} account`, async ({
    page,
    demo,
  }) => {
    if (isNew) demo.rule({ path: 'init-info', merge: { data: newAccounts } });
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const signIn = async () => {
      if (isNew) return signInOnPage(page, 'ada@quenlo.test');
      await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
      await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
      return page.keyboard.press('Enter');
    };
    await page.goto('/account');
    await button('Log in').click();
    await signIn();
    await button('Log out').waitFor();
    await page.goto('/products/glass-carafe');
    await button('Add to cart').click();
    await button('Cart, 1').click();
    await button('Glass Carafe, Quantity +1').click();
    endTokens('accounts', 'storefront');
    await button('Check out').click();
    if (!isNew) {
      await page.getByText('Please log in again').waitFor();
      await signIn();
    }
    const checkout = page.frameLocator('iframe[title=Checkout]');
    await checkout.getByText('2 × Glass Carafe').waitFor();
    assert.equal(await checkout.getByLabel('Email').inputValue(), 'ada@quenlo.test');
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
  await email.fill('ada@quenlo.test');
  await email.press('Enter');
  await page.getByText("The shop can't be reached").waitFor();
  await email.press('Enter');
  await page.getByRole('heading', { name: 'Recovery link sent' }).waitFor();
  await page.getByRole('button', { name: /^Resend/, disabled: true }).waitFor();
  await page.getByRole('button', { name: 'Back to Home' }).click();
  await page.waitForURL('/');
});
