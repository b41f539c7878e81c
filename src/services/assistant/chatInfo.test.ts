import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { aiConciergeQueryService } from './aiConciergeQueryService';

const mockToken = jest.fn();
jest.mock('@/platform/push', () => ({ push: { getToken: async () => mockToken() } }));
const demo = useDemoShop();

test.each([
  ['has a conversation of its own once it gets an address', 'phone', `talk-${hosts.shop}-phone`],
  ['shares none with others while it has no address', '', undefined],
])('a device %s', async (_case, token, id) => {
  mockToken.mockReturnValue(token);
  const info = await queryClient.fetchQuery(aiConciergeQueryService.chatInfo()).catch(() => {});
  expect(info?.data.id).toBe(id);
  expect(demo.requests({ host: hosts.assistant })).toHaveLength(id ? 1 : 0);
});
