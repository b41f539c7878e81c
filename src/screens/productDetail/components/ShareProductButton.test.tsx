import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { queryClient } from '@/services/clients/queryClient';
import { integrationsQueryKey } from '@/services/integrations/integrationsQueryService';
import type { Product } from '@/services/products/types';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { useDemoShop } from '@/testing/demoShop';
import { ShareProductButton } from './ShareProductButton';

const demo = useDemoShop();
const sheet = jest.spyOn(Share, 'share').mockRejectedValue(new Error('No sheet'));
const product = { id: 'gid://shopify/Product/7', handle: 'mug' } as Product;

const share = async (more: Partial<Product> = {}) => {
  render(<ShareProductButton product={{ ...product, ...more }} />);
  const button = screen.getByRole('button', { name: 'Share' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button); // an eager finger
  });
  screen.unmount();
};
const sent = (path: string) => demo.requests({ path }).map(({ query, body }) => [query.id, body]);

test.each([
  ['its own address', { onlineStoreUrl: 'https://linden.test/mug' }, 'https://linden.test/mug'],
  ['that of its shop', {}, 'https://quenlo-demo.myshopify.com/products/mug'],
])('a product is shared by %s, and Quenlo is told', async (_case, more, message) => {
  await share(more);
  expect(sheet).toHaveBeenLastCalledWith(
    { message, title: 'Linden & Loft' },
    { dialogTitle: 'Linden & Loft' },
  );
  await waitFor(() =>
    expect(sent('product-trackings/shared')).toEqual([[undefined, { product_id: '7' }]]),
  );
});

test('who earns points by sharing gets them once, and a task of another kind waits', async () => {
  const apps = [{ app_code: 'growave_loyalty' }];
  queryClient.setQueryData(integrationsQueryKey.base(), { data: { data: apps } } as never);
  useAppStore.getState().setCustomer({ id: 'gid://shopify/Customer/3' });
  const { setLatestPressGetPointEvent: choose } = useLoyaltyStore.getState();

  choose({ earningId: '5', event: 'write_review' });
  await share();
  choose({ earningId: '5', event: 'share_product' });
  await share();
  await share();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(sent('growave-loyalty/customer/earning/complete')).toEqual([
    ['3', { type: 'product', data: { earningId: '5', event: 'share_product' } }],
  ]);
});
