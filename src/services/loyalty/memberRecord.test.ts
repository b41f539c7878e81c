import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { queryClient } from '@/services/clients/queryClient';
import { becomeMember } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { loyaltyQueryService } from './loyaltyQueryService';

const demo = useDemoShop();
const request = jest.spyOn(integrationProxyClient, 'request');

test.each([
  ['a quick failure is tried again in the time that is left', 0, [10_000, 9000]],
  ['after a slow one nobody waits for another', 2100, [10_000]],
])('%s', async (_case, delay, patience) => {
  await becomeMember();
  demo.rule({ path: 'customer/info', delay, status: 500 });
  request.mockClear();
  const query = loyaltyQueryService.getLoyaltyCustomerInfo({ customerId: '7' });
  await expect(queryClient.fetchQuery(query)).rejects.toBeDefined();
  const waits = request.mock.calls.map(([{ timeout = 0 }]) => Math.ceil(timeout / 1000) * 1000);
  expect(waits).toEqual(patience);
});
