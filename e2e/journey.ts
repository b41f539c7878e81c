// A customer's whole time with the shop, from the account that they make to the one that they delete.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { endTokens, personByEmail } from '../demo/accounts/people';
import type { control } from '../demo/control';
import { pause } from './pause';
import { closeSurvey, type Hand } from './shopper';

const email = 'nell@quenlo.test';

interface Walk {
  page: Page;
  demo: typeof control;
  hand: Hand;
  /** On the page of the new customer accounts, which have no password. */
  isNew: boolean;
  /** The tokens run out before every step. */
  isForgetful: boolean;
}

export async function walk({ page, demo, hand: { press, write }, isNew, isForgetful }: Walk) {
  if (isNew) {
    const shop = { customer_accounts_version: 'NEW_CUSTOMER_ACCOUNTS' };
    const plugins = ['no_password_login', 'satisfaction_feedback'].map((key) => ({
      key,
      status: 1,
      settings: {},
    }));
    demo.rule({ path: 'init-info', merge: { data: { shop, plugins } } });
  }
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: typeof name === 'string' }).last();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const openAccount = async () => {
    await press(button('Menu'));
    await press(button('Account'));
  };

  const signIn = async () => {
    if (isNew) {
      const form = page.frameLocator('iframe');
      await write(form.getByLabel('Email'), email);
      await press(form.getByRole('button', { name: 'Continue' }));
    } else {
      const sheet = page.getByRole('dialog', { name: 'Login' });
      await write(sheet.getByRole('textbox', { name: 'Email' }), email);
      await write(sheet.getByRole('textbox', { name: 'Password' }), 'demo1234');
      await press(sheet.getByRole('button', { name: 'Log in' }));
      await sheet.waitFor({ state: 'hidden' });
    }
  };
  /** Only who has a password has to sign in again, and goes on where they were. */
  const withOldToken = async (step: () => Promise<void>) => {
    if (isForgetful) {
      await pause(page); // the page in front reads the customer anew, which is not what shall fail
      endTokens('accounts', 'storefront');
    }
    await step();
    if (!isForgetful || isNew) return;
    await page.getByText('Please log in again').waitFor();
    await signIn();
  };

  await page.goto('/');
  await openAccount();
  if (isNew) {
    await press(button('Log in'));
    await signIn();
  } else {
    await press(button('Create account'));
    await write(field('First name'), 'Nell');
    await write(field('Last name'), 'Ash');
    await write(field('Email'), email);
    await write(field('Password'), 'demo1234');
    await press(button('Register'));
  }
  await button('Log out').waitFor();
  await press(button('Back'));

  await press(button('Add to cart, Brass Pen'));
  await press(button('Cart, 1'));
  await withOldToken(() => press(button('Check out')));
  const checkout = page.frameLocator('iframe[title=Checkout]');
  await write(checkout.getByLabel('Address'), '18 Mill Road, Portland');
  await press(checkout.getByRole('button', { name: 'Pay now' }));
  await checkout.getByRole('heading', { name: 'Thank you!' }).waitFor();
  await closeSurvey(page, press);
  await press(button('Close'));

  await openAccount();
  await press(button('Log out'));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Log out' }));
  await button('Menu').waitFor();
  await openAccount();
  await press(button('Log in'));
  if (!isNew) {
    await press(page.getByRole('link', { name: 'Forgot your password?' }));
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await write(field('Email'), email);
    await press(button('Send recovery link'));
    await page.getByRole('heading', { name: 'Recovery link sent' }).waitFor();
    await press(button('Back to Home'));
    await openAccount();
    await press(button('Log in'));
  }
  await signIn();

  await press(button('Personal information'));
  await write(field('First name'), 'Eleanor');
  await write(field('Last name'), 'Ashby');
  await withOldToken(() => press(button('Save')));
  await page.getByText('Eleanor Ashby').last().waitFor();

  await press(button('Shipping address'));
  await press(button('Add address'));
  await write(field('First name'), 'Eleanor');
  await write(field('Last name'), 'Ashby');
  await write(field('City'), 'Portland');
  await write(field('Address'), '18 Mill Road');
  await press(button('State'));
  await write(field('Search'), 'Oregon');
  await press(button('Oregon'));
  await write(field('Phone number'), '503 555 0142');
  await withOldToken(() => press(button('Add address')));
  await press(button(/^Actions Eleanor/));
  await press(button('Edit address'));
  await write(field('Address'), '20 Mill Road');
  await withOldToken(() => press(button('Save')));
  await page.getByText(/^20 Mill Road/).waitFor();
  assert.equal(personByEmail(email)?.defaultAddress?.address1, '20 Mill Road');
  await press(button('Back'));

  await withOldToken(() => press(button('Orders')));
  await press(button(/^#\d+/));
  await press(button('Buy again'));
  await page.getByRole('listitem').filter({ hasText: 'Brass Pen' }).waitFor();
  await press(button('Back'));
  await press(button('Back'));
  await press(button('Back'));

  await press(button('Personal information'));
  await pause(page);
  await press(page.getByRole('link', { name: 'Delete account' }));
  await press(button('Delete account'));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Delete account' }));
  await button('Log in').waitFor();
  assert.equal(personByEmail(email), undefined);
}
