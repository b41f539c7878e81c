import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { ComponentType } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { useDemoShop } from '@/testing/demoShop';
import { drawBlock } from '@/testing/drawBlock';
import { webPage } from '@/testing/webPage';
import { hosts } from '../../../../../demo/hosts';
import TikTokElement from './TikTokElement';

const demo = useDemoShop();
const WebView = 'WebView' as unknown as ComponentType<WebViewProps>;
const address = 'https://www.tiktok.com/@shop/video/7?a=1&b=2';
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(() => open.mockClear());

const draw = () => drawBlock('tiktok', TikTokElement, { settings: { video_url: address } });

test('the video is asked for by its whole address, and its links open outside', async () => {
  await draw();
  const page = await waitFor(() => screen.UNSAFE_getByType(WebView));
  expect(demo.requests({ host: hosts.tiktok })).toMatchObject([{ query: { url: address } }]);

  // only iPhones ask for what loads inside the page, and say so
  const isTopFrame = false;
  const inside = { url: 'https://www.tiktok.com/embed/v2/7', isTopFrame } as never;
  expect(page.props.onShouldStartLoadWithRequest?.(inside)).toBe(true);
  const { mayOpen } = webPage();
  expect(await mayOpen('about:blank')).toBe(true);
  expect(open).not.toHaveBeenCalled();
  expect(await mayOpen('https://www.tiktok.com/@shop')).toBe(false);
  expect(await mayOpen('market://details?id=tiktok')).toBe(false);
  expect(open.mock.calls).toEqual([
    ['https://www.tiktok.com/@shop'],
    ['market://details?id=tiktok'],
  ]);
});

test('a video that TikTok does not hand out can still be watched there', async () => {
  demo.rule({ host: hosts.tiktok, status: 404 });
  await draw();
  await act(async () => fireEvent.press(await screen.findByLabelText('TikTok')));
  expect(open).toHaveBeenCalledWith(address);
});
