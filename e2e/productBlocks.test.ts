import assert from 'node:assert/strict';
import { placeOf } from './atRest';
import { test } from './browser';

const block = (id: number, elements: object) => ({ id, type: 'block', visibility: true, elements });
const shelf = { collection_id: 'new-in', no_of_product: 4, gap: 12 };
const home = {
  id: 1,
  type: 'home',
  default: true,
  blocks: [
    block(1, { product_carousel: { settings: shelf } }),
    block(2, { text: { settings: { value: 'What comes next' } } }),
  ],
};

test('products take the places of their skeletons, and nothing on the page moves', async ({
  page,
  demo,
}) => {
  const widths = new Set<string | null>();
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.includes('/products/')) widths.add(searchParams.get('width'));
  });
  demo.rule({ path: 'app-design/screens', body: { status: true, data: [home] } });
  demo.rule({ operation: 'getProductsByCollection', delay: 4000 });
  const apps = page.waitForResponse(/v1\/integrations/);
  await page.goto('/');
  await apps; // one of them has stars on the cards
  const next = page.getByText('What comes next');
  const { y } = await placeOf(next);
  assert.equal(await page.getByTestId('ProductItem').count(), 0);
  await page.getByText('Watering Can').waitFor();
  const moved = (await placeOf(next)).y - y;
  assert.ok(Math.abs(moved) < 1, `It moved by ${moved}`);
  await page.waitForFunction(() => document.querySelector('[data-testid=ProductItem] img'));
  assert.deepEqual([...widths], ['200']); // the cards are 164 wide
});
