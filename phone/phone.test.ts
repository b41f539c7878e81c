// The phone's half of the app, which browsers never see.
import { test } from 'node:test';
import { newToken } from '../demo/admin/access';
import { hosts } from '../demo/hosts';
import { play } from './play';

test('a shopper finds a mug and puts it into the cart', () =>
  play('dist/phone', async ({ see, tap, open }) => {
    await tap('Ceramic Mug');
    await see('What people say');
    await tap('Add to cart');
    await see('Added successfully');
    open('/cart');
    await see('Check out');
  }));

test('a merchant who is signed in sees the shop’s figures', () => {
  const shop = {
    shopDomain: hosts.shop,
    shopName: 'Linden & Loft',
    themeId: null,
    mode: 'preview',
  };
  const state = {
    shopPreview: null,
    previewList: [{ ...shop, accessToken: newToken(hosts.shop) }],
  };
  return play(
    'dist/phone-preview',
    async ({ see, tap }) => {
      await tap('Dashboard');
      await see('Total sales');
    },
    { shopPreview: JSON.stringify({ state }) },
  );
});
