import type { Product } from '@/services/products/types';
import type { DesignScreen } from '@/stores/appDesign';
import { productBlocks } from './productBlocks';

const types = [
  'product_header',
  'product_image',
  'product_variant_selector',
  'product_description',
  'rating_and_reviews',
  'product_footer',
];
const screen = {
  blocks: [
    ...types.map((type) => ({ id: type, type, visibility: true })),
    { id: 9, type: 'product_quantity', visibility: false },
  ],
} as DesignScreen;
const plain = { variants: { nodes: [{ title: 'Default Title' }] } } as Product;
const shirt = { description: 'Soft', variants: { nodes: [{}, {}] } } as Product;

test.each([
  ['what has nothing to show', plain, {}, ['product_image']],
  ['the choice of a bundle', plain, { hasBundle: true }, ['product_image', types[2]]],
  ['everything else', shirt, { hasReviews: true }, types.slice(1, 5)],
])(
  'header, footer and hidden blocks never stand in the list: %s',
  (_case, product, more, shown) => {
    const conditions = { product, hasBundle: false, hasReviews: false, ...more };
    expect(productBlocks(screen, conditions).map(({ type }) => type)).toEqual(shown);
  },
);
