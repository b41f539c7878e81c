import { useAppDesignStore } from '@/stores/appDesign';
import { getShopInfo, useShopInfoStore } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { getProducts } from './productApi';
import type { ProductQueryParams } from './types';

const demo = useDemoShop();

const inStock = { available: true };
const priced = { price: { min: 1 } };

test.each<[string, ProductQueryParams, Record<string, unknown>]>([
  [
    'the whole range leaves gifts out',
    { limit: 0 },
    {
      first: 20,
      after: null,
      query: 'available_for_sale:true AND variants.price:>0 AND tag_not:kelvo-gift',
    },
  ],
  [
    'a list may show what is sold out',
    { availableForSale: false },
    { query: 'variants.price:>0 AND tag_not:kelvo-gift' },
  ],
  [
    'a number names a collection, which has its own word for the order by creation',
    { collectionId: '8', sortKey: 'CREATED_AT', filters: [{ tag: 'wool' }], endCursor: 'x' },
    {
      id: 'gid://shopify/Collection/8',
      sortKey: 'CREATED',
      after: 'x',
      filters: [priced, inStock, { tag: 'wool' }],
    },
  ],
  ['any other text is its handle', { collectionId: 'sale' }, { handle: 'sale', sortKey: null }],
  [
    'a search text comes first',
    { query: 'linen', collectionId: 'sale' },
    { query: 'linen', filters: [priced, inStock] },
  ],
])('%s', async (_case, params, expected) => {
  useAppDesignStore.setState({ branding: { settings: { hidden_product_no_price: true } } });
  const shopInfo = getShopInfo()!;
  const plugins = [{ key: 'out_of_stock_hiding', status: 1 }];
  useShopInfoStore.setState({ shopInfo: { ...shopInfo, plugins } });

  const answer = await getProducts(params);
  expect(answer.data).toEqual({ data: expect.anything() }); // and no errors
  expect(demo.requests().at(-1)?.variables).toMatchObject(expected);
});
