import { fireEvent, screen } from '@testing-library/react-native';
import { ProductDetailFastProvider } from '@/components/product/productDetail/productDetailStore';
import type { Product } from '@/services/products/types';
import { drawBlock } from '@/testing/drawBlock';
import CollapsibleTab from './CollapsibleTab';

const title = { settings: { value: 'Care' } };
const field = (key: string) => ({ title: `About ${key}`, namespace: 'custom', key });
const fields = {
  type: 'metafield',
  metafield_2: field('wool'),
  a_metafield: field('linen'),
  other: field('oak'),
};
const design = { elements: { title, content: { settings: fields } } };
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

/** The tab on the page of a product with these fields. */
const onPageWith = (metafields: Product['metafields']) => (props: object) => (
  <ProductDetailFastProvider value={{ productDetail: { metafields } as Product }}>
    <CollapsibleTab {...props} />
  </ProductDetailFastProvider>
);

test('opened, it shows the fields of the product in the order of the design', async () => {
  const metafields = [null, { namespace: 'custom', key: 'linen', value: 'Wash at 40' }];
  await drawBlock('collapsible_tab', onPageWith(metafields), design);
  expect(screen.queryByText('About wool')).toBeNull();
  fireEvent.press(screen.getByText('Care'));
  expect(texts().slice(-3)).toEqual(['About wool', 'About linen', 'Wash at 40']);
});

const text = (value: string, look = {}) => ({ type: 'text', value, ...look });
const link = { type: 'link', url: '/pages/care', children: [text('Read on')] };
const paragraph = { type: 'paragraph', children: [text('Wash at 40 < 60 ', { bold: true }), link] };
test.each([
  ['formatted text', { type: 'root', children: [paragraph] }, ['Wash at 40 < 60 ', 'Read on']],
  ['a list', ['Wool', 'Linen'], ['Wool', 'Linen']],
  ['a list of sizes', [38, 40.5], ['38', '40.5']],
])('a field with %s shows its words, not how Shopify keeps them', async (_case, value, words) => {
  const wool = { namespace: 'custom', key: 'wool', value: JSON.stringify(value) };
  await drawBlock('collapsible_tab', onPageWith([wool]), {
    ...design,
    settings: { auto_expand: true },
  });
  await screen.findByText(words[0]!);
  expect(texts()).toEqual(expect.arrayContaining(words));
});

test('away from a product page its texts are there, without the fields of a product', async () => {
  const before_content = { settings: { type: 'text', value: 'For all goods' } };
  await drawBlock('collapsible_tab', CollapsibleTab, {
    settings: { auto_expand: true },
    elements: { ...design.elements, before_content },
  });
  expect(texts().slice(-3)).toEqual(['For all goods', 'About wool', 'About linen']);
});

test.each([
  [1, true],
  ['0', false],
])('a tab whose switch came as %p ends no app on Android', async (auto_expand, expanded) => {
  await drawBlock('collapsible_tab', CollapsibleTab, { ...design, settings: { auto_expand } });
  screen.getByRole('button', { name: 'Care', expanded });
});

test('a tab that is called by a number, such as 2024, shows it', async () => {
  const elements = { ...design.elements, title: { settings: { value: 2024 } } };
  await drawBlock('collapsible_tab', CollapsibleTab, { elements });
  screen.getByText('2024');
});
