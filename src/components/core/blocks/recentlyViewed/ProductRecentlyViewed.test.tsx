import { act, screen, waitFor } from '@testing-library/react-native';
import { useProductRecentlyViewedStore } from '@/stores/productRecentlyViewed';
import { useDemoShop } from '@/testing/demoShop';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';
import { product } from '../../../../../demo/data/design/parts';
import ProductRecentlyViewed from './ProductRecentlyViewed';

useDemoShop();
beforeEach(() => useProductRecentlyViewedStore.getState().clearProduct());

const { addProduct } = useProductRecentlyViewedStore.getState();
const look = (handle: string) => addProduct(`gid://shopify/Product/${product(handle)}`);

test.each([
  ['a product seen again moves to the front', 'ABA', 'AB'],
  ['the ninth product drops the oldest', 'ABCDEFGHI', 'IHGFEDCB'],
])('%s', (_case, seen, remembered) => {
  for (const id of seen) addProduct(id);
  expect(useProductRecentlyViewedStore.getState().productList.join('')).toBe(remembered);
});

test('the block comes with the first product; one that the shop gave up leaves no hole', async () => {
  await drawBlock('product_recently_reviewed', ProductRecentlyViewed, {});
  expect(isBlockShown()).toBe(false);

  act(() => look('ceramic-mug'));
  await screen.findByText('Ceramic Mug');
  expect(isBlockShown()).toBe(true);

  act(() => {
    addProduct('gid://shopify/Product/1');
    look('lounge-chair');
  });
  await screen.findByText(/^Lounge Chair/);
  await waitFor(() => expect(screen.getAllByTestId('ProductItem')).toHaveLength(2));
});
