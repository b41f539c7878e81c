import { QueryClientProvider } from '@tanstack/react-query';
import { renderAsync, screen, waitFor } from '@testing-library/react-native';
import { BlockDataContext } from '@/components/core/engine/blockData';
import { ProductDetailFastProvider } from '@/components/product/productDetail/productDetailStore';
import { queryClient } from '@/services/clients/queryClient';
import { getProductDetail } from '@/services/products/productApi';
import type { Product } from '@/services/products/types';
import { useDemoShop } from '@/testing/demoShop';
import ProductDetailRecommendation from './ProductDetailRecommendation';

const demo = useDemoShop();
const setStyle = jest.fn();
const block = {
  paddingHorizontalBlock: 16,
  parentBlockSettings: {},
  parentBlockElements: {},
  setStyle,
};

const draw = async (productDetail?: Product, no_of_product = 3) => {
  const row = <ProductDetailRecommendation settings={{ no_of_product, sort_key: 'TITLE' }} />;
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <BlockDataContext value={block as never}>
        {productDetail ? (
          <ProductDetailFastProvider value={{ productDetail }}>{row}</ProductDetailFastProvider>
        ) : (
          row
        )}
      </BlockDataContext>
    </QueryClientProvider>,
  );
};
const asked = () =>
  demo
    .requests()
    .filter(({ operation }) => /^(getProducts|productRecommendations)$/.test(operation ?? ''))
    .map(({ operation, variables }) => [operation, variables?.productId ?? variables?.first]);

test('a product’s page shows what goes with it, however the page was found', async () => {
  const product = (await getProductDetail('ceramic-mug')).data!.data!.product!;
  await draw(product);
  expect((await screen.findAllByTestId('ProductItem')).length).toBeGreaterThan(0);
  expect(asked()).toEqual([['productRecommendations', product.id]]);
});

test('anywhere else the row shows products of the shop', async () => {
  await draw();
  expect(await screen.findAllByTestId('ProductItem')).toHaveLength(3);
  expect(asked()).toEqual([['getProducts', 3]]);
});

test('it asks for no more of them than Shopify gives in time', async () => {
  await draw(undefined, 999);
  await screen.findAllByTestId('ProductItem');
  expect(asked()).toEqual([['getProducts', 50]]);
});

test('a heading over no products goes with them', async () => {
  demo.rule({ operation: 'productRecommendations', status: 500 });
  await draw({ id: 'gid://shopify/Product/7' } as Product);
  await waitFor(() => expect(setStyle).toHaveBeenLastCalledWith({ display: 'none' }));
});
