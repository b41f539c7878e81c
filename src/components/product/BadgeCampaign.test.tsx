import { render, screen } from '@testing-library/react-native';
import type { Product } from '@/services/products/types';
import { BadgeCampaign, type CampaignBadge } from './BadgeCampaign';

const product = {
  id: 'gid://shopify/Product/77',
  collections: { nodes: [{ id: 'gid://shopify/Collection/4123' }] },
} as Product;

test.each<[string, CampaignBadge['discount_detail'], boolean]>([
  ['marks the products of its collections', { products: [], collections: [4123] }, true],
  ['marks its own products', { products: ['77'] }, true],
  ['leaves a collection alone whose number only holds its own', { collections: [12, 123] }, false],
  ['without products marks none', null, false],
])('a campaign %s', (_case, discount_detail, isMarked) => {
  render(<BadgeCampaign product={product} badgeCampaign={{ content: 'Sale', discount_detail }} />);
  expect(screen.queryByText('Sale') !== null).toBe(isMarked);
});
