import { restockMailApp } from '../demo/data/integrations';
import { test } from './browser';
import { button, pressEachTwice, write, type Button } from './eagerFinger';

const buttons: Button[] = [
  { at: '/products/brass-pen', name: 'Add to cart', sends: { operation: 'cartCreate' } },
  { at: '/products/brass-pen', name: 'Buy now', sends: { operation: 'cartCreate' } },
  {
    at: '/products/linen-shirt',
    open: async (page) => {
      await page.getByRole('radio', { name: /^XL/ }).click();
      await button(page, 'Notify me when available').click();
      await write(page, 'Email', 'ada@quenlo.test');
    },
    name: 'Notify me when available',
    sends: { path: 'request-notify' },
  },
  {
    at: '/account/recover',
    open: (page) => write(page, 'Email', 'ada@quenlo.test'),
    name: 'Send recovery link',
    sends: { operation: 'customerRecover' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Create account').click();
      await write(page, 'First name', 'Nell');
      await write(page, 'Last name', 'Ash');
      await write(page, 'Email', 'nell@quenlo.test');
      await write(page, 'Password', 'demo1234');
    },
    name: 'Register',
    sends: { operation: 'customerCreate' },
  },
];

test('what a guest presses twice is sent once', async ({ page, demo }) => {
  demo.rule({ path: 'v1/integrations', merge: { data: [restockMailApp] } });
  await pressEachTwice(page, demo, buttons);
});
