import { test } from './browser';
import { button, pressEachTwice, write, type Button } from './eagerFinger';
import { signInAtProgramme } from './member';

const buttons: Button[] = [
  { at: '/loyalty', name: /^Get points, Subscribe/, sends: { path: 'earning/complete' } },
  {
    at: '/loyalty',
    open: (page) => button(page, /^Redeem: /).click(),
    name: 'Redeem now',
    sends: { path: 'create-discount' },
  },
  {
    at: '/',
    open: async (page) => {
      await button(page, 'Add to cart, Glass Carafe').click();
      await button(page, 'Cart, 1').waitFor();
      await page.goto('/loyalty');
      await button(page, 'My rewards').click();
    },
    name: /^Use/,
    sends: { operation: 'cartDiscountCodesUpdate' },
  },
  {
    at: '/account',
    open: (page) => button(page, 'Personal information').click(),
    name: 'Save',
    sends: { operation: 'customerUpdate' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Shipping address').click();
      await button(page, 'Add address').click();
      await write(page, 'First name', 'Ada');
      await write(page, 'Last name', 'Lindholm');
      await write(page, 'City', 'Portland');
      await write(page, 'Address', '5 Quay Street');
      await button(page, 'State').click();
      await button(page, 'Alaska').click();
      await write(page, 'Phone number', '5035550117');
    },
    name: 'Add address',
    sends: { operation: 'customerAddressCreate' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Shipping address').click();
      await button(page, /^Actions .*Quay/).click();
      await button(page, 'Delete address').click();
    },
    name: 'Delete',
    sends: { operation: 'customerAddressDelete' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Orders').click();
      await button(page, /^#1042/).click(); // what can still be had
    },
    name: 'Buy again',
    sends: { operation: 'cartCreate' },
  },
  {
    at: '/notifications',
    open: (page) => button(page, /^Mark all as read/).click(),
    name: 'OK',
    sends: { path: 'update-all-read' },
  },
];

test('what a member presses twice is sent once', async ({ page, demo }) => {
  await signInAtProgramme(page);
  await pressEachTwice(page, demo, buttons);
});
