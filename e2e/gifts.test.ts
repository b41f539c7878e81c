// Gifts that come with a purchase: the badge on products, the offers in the cart, the choice.
import assert from 'node:assert/strict';
import { giftApp } from '../demo/data/integrations';
import { test } from './browser';

test('a cart that is worth it gets its gift, and the codes that belong to it', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'v1/integrations', merge: { data: [giftApp] } });
  await page.goto('/products/stoneware-teapot');
  await page.getByRole('button', { name: 'Add to cart', exact: true }).click();
  await page.getByRole('button', { name: 'Cart, 1', exact: true }).click();
  await page.getByLabel('Gift wrapping from $50, Your cart has it').waitFor();
  await page.getByRole('button', { name: 'Take it' }).click();
  await page.getByRole('heading', { name: 'Choose your gift' }).waitFor({ state: 'hidden' });
  assert.ok(demo.requests({ operation: 'cartDiscountCodesUpdate' }).length > 0);

  await page.getByRole('button', { name: 'Remove, Stoneware Teapot' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await page.getByText('Your basket is light').waitFor();
});

test('a gift app that never answers keeps nobody from the checkout for long', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'v1/integrations', merge: { data: [giftApp] } });
  demo.rule({ path: 'kelvo', silent: true });
  await page.goto('/products/stoneware-teapot');
  await page.getByRole('button', { name: 'Add to cart', exact: true }).click();
  await page.getByRole('button', { name: 'Cart, 1', exact: true }).click();
  await page.getByRole('button', { name: 'Check out' }).click({ trial: true }); // once it can be pressed
  assert.equal(await page.getByRole('heading', { name: 'Choose your gift' }).isVisible(), false);
});
