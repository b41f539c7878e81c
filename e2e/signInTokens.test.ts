import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { endTokens } from '../demo/accounts/people';
import { test } from './browser';
import { newAccounts, signInOnPage, signInWithPassword, signOut } from './member';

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
  await signInWithPassword(page, 'ada@quenlo.test');
  await changeName(page, 'Adele');
  await page.getByRole('dialog', { name: 'Login' }).waitFor();
  await signInWithPassword(page, 'ada@quenlo.test');
  await page.getByText('Settings saved').waitFor();
  await page.getByText('Adele Lindholm').first().waitFor();

  demo.rule({ path: 'init-info', merge: { data: newAccounts } });
  await signOut(page);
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
    const signIn = () => (isNew ? signInOnPage : signInWithPassword)(page, 'ada@quenlo.test');
    await page.goto('/account');
    await button('Log in').click();
    await signIn();
    await button('Log out').waitFor();
    await page.goto('/products/glass-carafe');
    await button('Add to cart').click();
    await button('Cart, 1').click();
    await button('Glass Carafe, Quantity +1').click();
    await page.getByText('$68.00').waitFor(); // the new sum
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
