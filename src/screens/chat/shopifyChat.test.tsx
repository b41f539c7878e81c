import { waitFor } from '@testing-library/react-native';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { webPage } from '@/testing/webPage';
import { productBy } from '../../../demo/storefront/lookup';
import { shopifyInboxJavascript } from './inboxScript';
import { ShopifyChatScreen } from './ShopifyChatScreen';

const demo = useDemoShop();

test('what the chat puts into the cart reaches that of the app', async () => {
  const variant = productBy({ handle: 'brass-pen' })!.variants[0]!.id;
  await openScreen(ShopifyChatScreen);
  const link = `https://shop.example/cart/add?id=${variant.replace(/^.*\//, '')}&quantity=2`;
  expect(await webPage().mayOpen(link)).toBe(false);
  await waitFor(() => expect(demo.requests({ operation: 'cartCreate' })).toHaveLength(1));
});

test('the chat of Shopify’s newer themes opens, too, and closing it closes the screen', () => {
  jest.useFakeTimers();
  const told: string[] = [];
  const heard: Record<string, () => void> = {};
  const chat = { show: jest.fn() };
  const page = {
    querySelector: (name: string) => (name === 'shopify-chat' ? chat : null),
    addEventListener: (event: string, hear: () => void) => (heard[event] = hear),
  };
  const postMessage = (text: string) => told.push(JSON.parse(text).event);
  const run = new Function('window', 'document', shopifyInboxJavascript('shop.example', 'en'));
  run({ ReactNativeWebView: { postMessage } }, page);
  jest.advanceTimersByTime(600);
  jest.useRealTimers();
  expect(chat.show).toHaveBeenCalledTimes(1);
  heard['shopify-chat:close']?.();
  expect(told).toEqual(['open', 'close']);
});
