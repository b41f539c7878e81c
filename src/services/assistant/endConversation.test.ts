import { getCustomer, useAppStore } from '@/stores/appStore';
import { useOwedResets } from '@/stores/owedResets';

import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { handleLogin } from '../customer/signIn';
import { handleLogout } from '../customer/signOut';
import { getChatMessages, sendMessageAPI } from './assistantApi';
import { findConversation } from './endConversation';

const demo = useDemoShop();
const reset = { host: hosts.assistant, path: '/reset' };
const ada = { email: 'ada@quenlo.test', password: 'demo1234' };

const NOTHING = 'nothing';
async function readTalk() {
  const { messages } = await getChatMessages({ cid: await findConversation(), per_page: 10 });
  return messages.map(({ message }) => message).join();
}

test.each([
  ['is over at the service too', 0, expect.stringContaining('Hello!')],
  ['is read by nobody until the service has ended it', 1, NOTHING],
])('the conversation of who has signed out %s', async (_case, failures, first) => {
  useAppStore.getState().setDeviceToken('phone');
  await handleLogin(ada);
  const cid = await findConversation();
  await sendMessageAPI({ message: 'A gift for my sister', cid, request_id: '1' });
  expect(await readTalk()).toContain('my sister');

  if (failures) demo.rule({ ...reset, status: 500, times: failures });
  await handleLogout();
  expect(getCustomer().id).toBeUndefined();
  expect(await readTalk().catch(() => NOTHING)).toEqual(first);
  expect(await readTalk()).not.toContain('my sister');
  expect(demo.requests(reset)).toHaveLength(failures + 1);
  expect(useOwedResets.getState().shops).toEqual([]);
});
