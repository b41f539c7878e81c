import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { aiConciergeQueryService } from './aiConciergeQueryService';

const mockToken = jest.fn();
jest.mock('@/platform/push', () => ({ push: { getToken: async () => mockToken() } }));
const demo = useDemoShop();

test.each([
  ['gets one of its own as soon as it has', 'phone', 'talk-phone'],
  ['has none until then', '', undefined],
])('a device without an address for messages: it %s', async (_case, token, id) => {
  mockToken.mockReturnValue(token);
  const info = await queryClient.fetchQuery(aiConciergeQueryService.chatInfo()).catch(() => {});
  expect(info?.data.id).toBe(id);
  expect(demo.requests({ host: hosts.assistant })).toHaveLength(id ? 1 : 0);
});
