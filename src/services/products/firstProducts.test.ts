import { useDemoShop } from '@/testing/demoShop';
import { getProducts } from './productApi';

const demo = useDemoShop();

test('the first products of a first start have the fields that the design of their pages shows', async () => {
  demo.rule({ path: 'app-design/screens', delay: 300 });
  const answer = await getProducts({ limit: 1 });
  const [product] = answer.data?.data?.products?.nodes ?? [];
  const keys = product?.metafields?.map((field) => field?.key);
  expect(keys).toEqual(expect.arrayContaining(['material', 'care']));
});
