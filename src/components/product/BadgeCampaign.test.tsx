import { render, screen } from '@testing-library/react-native';
import type { Product } from '@/services/products/types';
import { BadgeCampaign, type CampaignBadge } from './BadgeCampaign';

const product = {
  id: 'gid://shopify/Product/77',
  collections: { nodes: [{ id: 'gid://shopify/Collection/4123' }] },
} as Product;

const card = { ...product, isGiftCard: true };

test.each<[string, CampaignBadge['discount_detail'], boolean, Product?]>([
  ['marks the products of its collections', { products: [], collections: [4123] }, true],
  ['marks its own products', { products: ['77'] }, true],
  ['leaves a collection alone whose number only holds its own', { collections: [12, 123] }, false],
  ['without products marks none', null, false],
  ['of a collection leaves its gift card alone', { collections: [4123] }, false, card],
  ['marks a gift card that it names', { products: [77] }, true, card],
])('a campaign %s', (_case, discount_detail, isMarked, goods = product) => {
  render(<BadgeCampaign product={goods} badgeCampaign={{ content: 'Sale', discount_detail }} />);
  expect(screen.queryByText('Sale') !== null).toBe(isMarked);
});
