import { push } from '@/platform/push';
import { updateUserIdAPI } from './notificationQueryService';
import { registerNotification } from './pushNotifications';
import { useDemoShop } from '@/testing/demoShop';
import { becomeMember } from '@/testing/demoMember';
import { cleanShopifyPrefix } from '@/utils/shopifyId';

const demo = useDemoShop();
const findToken = jest.spyOn(push, 'getToken');
/** Whom the server was told to write to, and where. */
const ties = () =>
  demo.requests({ path: 'update-user-id' }).map(({ body }) => [body?.user_id, body?.device_token]);

test('who signs in before the device has an address for messages is tied to it', async () => {
  const user_id = cleanShopifyPrefix(await becomeMember());
  findToken.mockRejectedValueOnce(new Error('no connection'));
  await updateUserIdAPI({ user_id });
  findToken.mockResolvedValue('phone');
  await registerNotification(); // at the next start
  await updateUserIdAPI({ user_id });
  expect(ties().slice(-2)).toEqual([
    [user_id, 'phone'],
    [user_id, 'phone'],
  ]);
});
