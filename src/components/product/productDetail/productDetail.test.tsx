import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { integrationsQueryKey } from '@/services/integrations/integrationsQueryService';
import type { Product, ProductVariant } from '@/services/products/types';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { ProductDetailFastProvider, useProductDetailStore } from './productDetailStore';
import { useProductDetail } from './useProductDetail';
import { useProductDetailSeed } from './useProductDetailSeed';

const image = (url: string) => ({ mediaContentType: 'IMAGE' as const, image: { url } });
const variant = (size: string, colour: string, more: Partial<ProductVariant> = {}) => ({
  id: `${size} ${colour}`,
  title: `${size} ${colour}`,
  availableForSale: true,
  price: { amount: '9', currencyCode: 'USD' },
  selectedOptions: [
    { name: 'Size', value: size },
    { name: 'Colour', value: colour },
  ],
  ...more,
});
const blue = variant('M', 'blue', { image: { url: 'blue.webp' } });
const soldOut = variant('L', 'blue', { availableForSale: false, image: { url: 'elsewhere.webp' } });
const free = variant('S', 'red', { price: { amount: '0.0', currencyCode: 'USD' } });
const product = {
  availableForSale: true,
  options: [{ name: 'Size' }, { name: 'Colour' }],
  variants: { nodes: [blue, soldOut, free] },
  media: { nodes: [image('front.webp'), { mediaContentType: 'MODEL_3D' }, image('blue.webp')] },
} as unknown as Product;

const withQueries = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
afterEach(() => queryClient.clear());

test.each<[string, { hidesSoldOut?: 1; alerts?: 1; hidesFree?: true }, ProductVariant[]]>([
  ['all its variants', {}, [blue, soldOut, free]],
  ['none that are sold out, if the shop wants it so', { hidesSoldOut: 1 }, [blue, free]],
  [
    'these too when people can ask to be told of them',
    { hidesSoldOut: 1, alerts: 1 },
    [blue, soldOut, free],
  ],
  ['none without a price, if the merchant wants it so', { hidesFree: true }, [blue, soldOut]],
  ['the only one left as chosen', { hidesSoldOut: 1, hidesFree: true }, [blue]],
])('a product offers %s', (_case, { hidesSoldOut = 0, alerts = 0, hidesFree = false }, offered) => {
  const plugins = [{ key: 'out_of_stock_variant_hiding', status: hidesSoldOut }];
  useShopInfoStore.setState({ shopInfo: { plugins } as ShopInfo });
  useAppDesignStore.setState({ branding: { settings: { hidden_variant_no_price: hidesFree } } });
  queryClient.setQueryData(integrationsQueryKey.base(), {
    data: { data: [{ app_code: 'bell', status: alerts, category: { type: 'back_in_stock' } }] },
  } as never);

  const { result } = renderHook(useProductDetailSeed, { wrapper: withQueries });
  const { variants, selectedVariant, media } = result.current(product);
  expect(variants).toEqual(offered);
  expect(selectedVariant).toBe(offered.length === 1 ? offered[0] : undefined);
  expect(media).toHaveLength(2);
});

test('a complete choice names its variant and moves the gallery to its picture', () => {
  const value = {
    productDetail: product,
    variants: product.variants.nodes,
    media: [image('front.webp'), image('blue.webp')],
  };
  const { result } = renderHook(
    () => ({ ...useProductDetail(), page: useProductDetailStore((state) => state.imageIndex)[0] }),
    {
      wrapper: ({ children }) => (
        <ProductDetailFastProvider value={value}>{children}</ProductDetailFastProvider>
      ),
    },
  );
  const choose = (options: ProductVariant['selectedOptions']) => {
    let found: ProductVariant | undefined;
    act(() => (found = result.current.getVariant(options)));
    return [found?.id, result.current.page];
  };
  expect(choose(blue.selectedOptions.slice(0, 1))).toEqual([undefined, 0]);
  expect(choose(blue.selectedOptions.toReversed())).toEqual([blue.id, 1]);
  expect(choose(soldOut.selectedOptions)).toEqual([soldOut.id, 1]); // its picture is in no gallery
  expect(result.current.isSoldOut).toBe(false);
  act(() => result.current.setProductDetailStore({ selectedVariant: soldOut }));
  expect(result.current.isSoldOut).toBe(true);
});
