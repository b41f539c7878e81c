import assert from 'node:assert/strict';
import { test } from './browser';
import { bill, buy, closeSurvey, keyboard, messages, mouse, openShop, reported } from './shopper';

test('a purchase by mouse', async ({ page, demo }) => {
  const toasts = await openShop(page);
  const look = async (name: string) => {
    await page.waitForTimeout(500); // what moves comes to rest
    await page.screenshot({ path: `dist/screens/purchase-${name}.png` });
  };
  assert.deepEqual(await buy(page, mouse, look), bill);
  assert.deepEqual([toasts, reported(demo)], [messages, [79.2]]);
});

test('a purchase by keyboard alone', { seconds: 90 }, async ({ page, demo }) => {
  const toasts = await openShop(page);
  assert.deepEqual(await buy(page, keyboard(page)), bill);
  assert.deepEqual([toasts, reported(demo)], [messages, [79.2]]);
});

test('a customer signs in for the checkout and finds what lies in the cart of their other device', async ({
  page,
  demo,
}) => {
  const merge = { data: { data: { customerAccounts: 'REQUIRED' } } };
  demo.rule({ path: 'v1/shops/detail', merge });
  await openShop(page);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Add to cart, Glass Carafe').click();
  await button('Cart, 1').click();
  await button('Check out').click();
  await page.getByRole('textbox', { name: 'Email' }).fill('grace@quenlo.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.keyboard.press('Enter');

  await page.getByText('Soy Candle').waitFor();
  await button('Check out').click();
  const checkout = page.frameLocator('iframe[title=Checkout]');
  await checkout.getByLabel('Address').fill('4 Rue des Lilas, Lyon');
  await checkout.getByRole('button', { name: 'Pay now' }).click();
  await checkout.getByText('We wrote to grace@quenlo.test').waitFor();
  const lines = await checkout.locator('dt').allInnerTexts();
  assert.deepEqual(lines, ['1 × Wool Throw', '2 × Soy Candle', '1 × Glass Carafe', 'Total']);

  // the page reports the purchase each time that it is loaded
  await closeSurvey(page);
  await checkout.locator('body').evaluate(() => location.reload());
  await checkout.getByRole('link', { name: 'Back to the shop' }).click();
  await button('Cart').click();
  await page.getByText('Your basket is light').waitFor();
  assert.equal(reported(demo).length, 1);
});
