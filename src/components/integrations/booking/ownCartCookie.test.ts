import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../../demo/hosts';
import { ownCartCookie } from './bookingPage';

useDemoShop();

test("only the shop's own pages get the cart", () => {
  const cart = 'gid://shopify/Cart/ab?key=1';
  expect(ownCartCookie(cart, `https://${hosts.shop}/products/mug`)).toContain('cart=ab%3Fkey%3D1;');
  expect(ownCartCookie(cart, 'https://pay.example/products/mug')).not.toContain('cart=');
});
