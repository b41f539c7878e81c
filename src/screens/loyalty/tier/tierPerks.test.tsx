import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import type { LoyaltyTierReward } from '@/services/loyalty/types';
import { useTierPerks } from './useTierPerks';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const event = 'free_product';
const freeProducts = [{ title: 'Soy Candle' }];
test.each<[string, LoyaltyTierReward, RegExp]>([
  ['a discount is money', { event: 'amount_discount', rewardValue: 15 }, /discount of \$15\.00/],
  [
    'so is what a product may cost',
    { event, settings: { maxAmount: 20, freeProducts } },
    /discount of \$20\.00.* for Soy Candle$/,
  ],
  ['else all of it is free', { event, settings: { freeProducts } }, /of 100% for Soy Candle$/],
])('in a tier’s rewards %s', (_case, reward, description) => {
  const { result } = renderHook(useTierPerks, { wrapper });
  expect(result.current({ rewards: [reward] })[0]?.description).toMatch(description);
});
