import { addToCart } from '@/services/cart/addToCart';
import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';
import { useCartStore } from '@/stores/cart';
import { getShopInfo, useShopInfoStore } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { goods, inShop, useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';

const demo = useDemoShop();
const toasts = useToasts();
const renewals = () => demo.requests({ path: 'init-info' }).length;
const read = (handle: string) =>
  queryClient.fetchQuery(productsQueryService.getProductDetail(handle));

/** Shopify takes another token now than the one that the app began with. */
beforeEach(() => {
  const shopInfo = getShopInfo()!;
  const shop = { ...shopInfo.shop, storefront_access_token: 'ended' };
  useShopInfoStore.getState().setShopInfo({ ...shopInfo, shop });
  useShopPreviewStore.setState({
    shopPreview: { shopDomain: hosts.shop, themeId: null, mode: 'publish' },
  });
  useCartStore.getState().clear();
  demo.reset();
});

test('when the shop’s token ends while people shop, they go on, after one renewal', async () => {
  const add = addToCart([goods('ceramic-mug')]);
  const pages = await Promise.all([read('linen-shirt'), read('soy-candle')]);
  await add;
  expect(pages.map(({ data }) => data.data.product?.handle)).toEqual(['linen-shirt', 'soy-candle']);
  expect([inShop(), toasts]).toEqual([['ceramic-mug 1'], ['success: Added successfully']]);
  expect(renewals()).toBe(1);
});

test('a shop that has no other token is not asked for one at each refusal', async () => {
  const data = { shop: { storefront_access_token: 'ended' } };
  demo.rule({ path: 'init-info', merge: { data } });
  for (const handle of ['linen-shirt', 'soy-candle'])
    await expect(read(handle)).rejects.toThrow('no usable');
  expect(renewals()).toBe(1);
});
