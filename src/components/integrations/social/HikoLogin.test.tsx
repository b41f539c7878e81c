import { screen, waitFor } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { WebView } from '@/platform/WebView';
import { useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { webPage } from '@/testing/webPage';
import HikoLogin from './HikoLogin';

const demo = useDemoShop();
const toasts = useToasts();
const { HIKO_BRIDGE_URL, HIKO_LOGIN_URL } = CONFIG;
beforeEach(() => Object.assign(CONFIG, { HIKO_BRIDGE_URL, HIKO_LOGIN_URL }));

const isShown = () => screen.UNSAFE_queryByType(WebView) !== null;

test('the bridge is heard, and nobody else', async () => {
  await openScreen(HikoLogin);
  const gone = JSON.stringify({ name: 'missing' });
  await webPage().post(gone, 'https://evil.example/integration/hiko.html');
  expect(isShown()).toBe(true);
  await webPage().post(gone, HIKO_BRIDGE_URL);
  expect(isShown()).toBe(false);
});

test.each(['HIKO_BRIDGE_URL', 'HIKO_LOGIN_URL'])(
  'without %s nobody could sign in',
  async (name) => {
    Object.assign(CONFIG, { [name]: '' });
    await openScreen(HikoLogin);
    expect(isShown()).toBe(false);
  },
);

test.each([
  ['was too quick for Shopify', 'Limit exceeded', 'Too many attempts, please try again later'],
  [
    'got no clear answer',
    'Internal error',
    'We couldn’t log you in. Check your connection, then try again.',
  ],
])('who %s reads why their account did not open', async (_case, message, text) => {
  const operation = 'customerActivate';
  demo.rule({ operation, body: { data: { [operation]: null }, errors: [{ message }] } });
  await openScreen(HikoLogin);
  const account = { name: 'activate', id: 7, token: 'ab12', password: 'demo1234' };
  await webPage().post(JSON.stringify(account), HIKO_BRIDGE_URL);
  await waitFor(() => expect(toasts).toEqual([`danger: ${text}`]));
});
