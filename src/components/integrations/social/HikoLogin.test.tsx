import { screen } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { WebView } from '@/platform/WebView';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { webPage } from '@/testing/webPage';
import HikoLogin from './HikoLogin';

useDemoShop();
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
