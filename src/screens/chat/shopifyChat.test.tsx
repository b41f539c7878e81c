import { waitFor } from '@testing-library/react-native';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { webPage } from '@/testing/webPage';
import { productBy } from '../../../demo/storefront/lookup';
import { ShopifyChatScreen } from './ShopifyChatScreen';

const demo = useDemoShop();

test('what the chat puts into the cart reaches that of the app', async () => {
  const variant = productBy({ handle: 'brass-pen' })!.variants[0]!.id;
  await openScreen(ShopifyChatScreen);
  const link = `https://shop.example/cart/add?id=${variant.replace(/^.*\//, '')}&quantity=2`;
  expect(await webPage().mayOpen(link)).toBe(false);
  await waitFor(() => expect(demo.requests({ operation: 'cartCreate' })).toHaveLength(1));
});
