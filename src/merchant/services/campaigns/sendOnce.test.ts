import { useShopAdminStore } from '@/stores/shopAdmin';
import { useDemoShop } from '@/testing/demoShop';
import { newToken } from '../../../../demo/admin/access';
import { hosts } from '../../../../demo/hosts';
import { getAdminNotificationListAPI } from './adminNotificationApi';
import { sendOnce } from './sendOnce';
import { UNFILTERED, useAdminNotificationStore } from './useAdminNotificationStore';

const demo = useDemoShop({ started: false });
const store = () => useAdminNotificationStore.getState();

beforeEach(() => {
  const accessToken = newToken(hosts.shop);
  useShopAdminStore.setState({
    shopAdminPreview: { shopDomain: hosts.shop, themeId: null, mode: 'preview', accessToken },
  });
  store().clearSendPayload();
  store().setSendPayload({ title: 'Good morning', message: 'Tea is ready', redirect_id: 'cart' });
});

const send = () => sendOnce(store().sendPayload).then(({ campaign }) => campaign.id);
const arrived = async () => {
  const { data } = await getAdminNotificationListAPI({ ...UNFILTERED, title: 'Good morning' });
  return data.data.data.map(({ id }) => id);
};

const sent = { method: 'POST', path: 'notifications/sent', times: 1 };
const list = { method: 'GET', path: 'admin/notifications', times: 1 };

test.each([
  ['all is well', [], 1],
  ['the answer is lost', [{ ...sent, acted: true, lost: true }], 1],
  ['a gateway gives up too early', [{ ...sent, acted: true, status: 504 }], 1],
  ['the answer says nothing', [{ ...sent, acted: true, status: 200, body: { status: true } }], 1],
  ['the line breaks before', [{ ...sent, lost: true }], 2],
  ['the server refuses at first', [{ ...sent, status: 422 }], 2],
  ['the list is out of reach at first', [{ ...list, status: 500 }], 2],
  [
    'answer and line are lost together',
    [
      { ...sent, acted: true, lost: true },
      // the list before goes through, the look afterwards does not
      { ...list, times: 1, lost: true },
      { ...list, times: 1 },
    ],
    2,
  ],
])('one wish makes one push: %s', async (_case, rules, tries) => {
  rules.forEach((rule) => demo.rule(rule));
  for (let count = 1; count < tries; count += 1) await expect(send()).rejects.toBeInstanceOf(Error);
  const id = await send();
  expect(await arrived()).toEqual([id]);
});

test('the same words again are a wish of their own, also on a bad line', async () => {
  const first = await send();
  demo.rule({ ...sent, lost: true });
  await expect(send()).rejects.toBeInstanceOf(Error);
  const second = await send();
  expect(await arrived()).toEqual([second, first]);
});

test('who changes the words after a lost answer learns that the first ones are out', async () => {
  demo.rule({ ...list, lost: true });
  demo.rule({ ...sent, acted: true, lost: true });
  demo.rule({ ...list });
  await expect(send()).rejects.toBeInstanceOf(Error);
  store().setSendPayload({ message: 'Coffee is ready' });
  expect(await sendOnce(store().sendPayload)).toMatchObject({
    campaign: { message: 'Tea is ready' },
    isAsWritten: false,
  });
  expect(await arrived()).toHaveLength(1);
});
