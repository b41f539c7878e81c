import { mobileApiClient } from '@/services/clients/mobileApiClient';
import { queryClient } from '@/services/clients/queryClient';
import { findIntegration } from './findIntegration';

let now = Date.now();
jest.spyOn(Date, 'now').mockImplementation(() => now);
const get = jest.spyOn(mobileApiClient, 'get');

test.each([
  ['a quick failure is asked about again', 10, 0, 3],
  ['one press waits only once for a server that hangs', 10_000, 0, 1],
  ['the next press waits for it again', 10_000, 2000, 3],
])('%s', async (_case, wait, pause, times) => {
  queryClient.clear();
  now += 60_000;
  get.mockClear().mockImplementation(() => {
    now += wait;
    return Promise.resolve(new Error('No answer') as never);
  });
  for (const type of ['product_bundles', 'appointment_booking', 'delivery_pickup'] as const) {
    expect(await findIntegration(type)).toBeUndefined();
    now += pause;
  }
  expect(get).toHaveBeenCalledTimes(times);
});
