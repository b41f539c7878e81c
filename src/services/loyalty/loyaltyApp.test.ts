import { queryClient } from '@/services/clients/queryClient';
import { integrationsQueryKey } from '@/services/integrations/integrationsQueryService';
import { loyaltyIntegrateWith } from './loyaltyApp';
import { loyaltyAppsOf } from './useLoyaltyApp';

const app = (app_code: string, status: number) => ({
  app_code,
  status,
  category: { type: 'loyalty_reward' },
});

test.each([
  ['of two programmes the better known counts', 1, 1, 'vellmark'],
  ['but not once the merchant has changed to the other', 0, 1, 'joy'],
  ['one that rests is still the shop’s', 0, 0, 'vellmark'],
])('%s', (_case, vellmark, joy, expected) => {
  const data = [app('vellmark', vellmark), app('JOY', joy)];
  queryClient.setQueryData(integrationsQueryKey.base(), { data: { data } });
  expect(loyaltyIntegrateWith()).toBe(expected);
});

test('who has changed to a programme that the app can’t show has none in it', () => {
  expect(loyaltyAppsOf([app('vellmark', 0), app('smileio', 1)])).toEqual([]);
});
