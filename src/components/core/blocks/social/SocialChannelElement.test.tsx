import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { toast } from '@/stores/toast';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';
import SocialChannelElement from './SocialChannelElement';

const mockBrowser = jest.fn();
jest.mock('expo-web-browser', () => ({ openBrowserAsync: (url: string) => mockBrowser(url) }));

const channel = (type: string, redirect_to: string, visibility = true) => ({
  settings: { type, redirect_to, visibility },
});
const draw = (...socials: object[]) =>
  drawBlock('list_social', SocialChannelElement, { settings: { socials } });

const system = jest.spyOn(Linking, 'openURL');
const told = jest.spyOn(toast, 'show');
beforeEach(() => {
  system.mockReset().mockResolvedValue();
  mockBrowser.mockReset().mockResolvedValue({});
});
const press = (name: string) => act(async () => fireEvent.press(screen.getByLabelText(name)));

test('a channel opens in its own app, else over this one', async () => {
  await draw(channel('X', 'https://x.com/shop'), channel('facebook', 'https://fb.test', false));
  expect(screen.queryByLabelText('Facebook')).toBeNull();
  await press('X');
  expect(mockBrowser).not.toHaveBeenCalled();

  system.mockRejectedValue(new Error('No app'));
  await press('X');
  expect(mockBrowser).toHaveBeenCalledWith('https://x.com/shop');
});

test('an address that would run code opens nowhere, and the shopper is told', async () => {
  await draw(channel('youtube', 'javascript:alert(1)'));
  await press('YouTube');
  expect([system.mock.calls, mockBrowser.mock.calls]).toEqual([[], []]);
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ variant: 'danger' }));
});

test('without a channel the block goes', async () => {
  await draw(channel('facebook', 'https://fb.test', false));
  expect(isBlockShown()).toBe(false);
});
