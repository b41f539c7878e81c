import type { Page } from 'playwright-core';

/** Fills in the form of classic accounts, which is open. */
export async function signInWithPassword(page: Page, email: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.keyboard.press('Enter');
}

/** From the account's page to the home screen. */
export async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await page.waitForURL('/');
}

/** Opens the loyalty programme and signs Ada in there, or somebody else. */
export async function signInAtProgramme(
  page: Page,
  email = 'ada@quenlo.test',
  name = 'Ada Lindholm',
) {
  await page.goto('/loyalty');
  await page.getByRole('button', { name: 'Log in now' }).click();
  await signInWithPassword(page, email);
  await page.getByText(name).waitFor();
}

export const plugin = (key: string) => ({ key, status: 1, settings: {} });

/** A shop whose customers sign in on its own page, without a password. */
export const newAccounts = {
  shop: { customer_accounts_version: 'NEW_CUSTOMER_ACCOUNTS' },
  plugins: [plugin('no_password_login')],
};

export async function signInOnPage(page: Page, email: string) {
  const form = page.frameLocator('iframe');
  await form.getByLabel('Email').fill(email);
  await form.getByRole('button', { name: 'Continue' }).click();
}
