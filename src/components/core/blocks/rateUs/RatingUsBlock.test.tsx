import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CONFIG } from '@/config/config';
import * as client from '@/services/clients/mobileApiClient';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';
import { useDemoShop } from '@/testing/demoShop';
import { drawBlock } from '@/testing/drawBlock';
import RatingUsBlock from './RatingUsBlock';

const demo = useDemoShop();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const told = jest.spyOn(toast, 'show');
beforeEach(() => jest.clearAllMocks());

async function rate(platform: 'ios' | 'android', status = 'published') {
  jest.replaceProperty(client, 'platformName', platform);
  useShopInfoStore.setState({ shopInfo: { [platform]: { status } } as unknown as ShopInfo });
  await drawBlock('rate_us', RatingUsBlock, { settings: { call_to_action_text: 'Rate us' } });
  fireEvent.press(screen.getByText('Rate us'));
}

test.each([
  ['ios', 'https://itunes.apple.com/app/id1'],
  ['android', `${CONFIG.PLAY_STORE_URL}/store/apps/details?id=${CONFIG.BUNDLE_APP_ID}`],
] as const)('on %s the page of the app in its store opens', async (platform, page) => {
  await rate(platform);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(page));
  expect(told).not.toHaveBeenCalled();
});

test.each(['ios', 'android'] as const)('an app that is not on %s yet says so', async (platform) => {
  await rate(platform, 'pending');
  const message = 'Publish your app first to use this function';
  expect(told).toHaveBeenCalledWith({ message, variant: 'toast' });
  expect(openURL).not.toHaveBeenCalled();
});

test('a store that does not answer is not taken for an unpublished app', async () => {
  demo.rule({ path: 'lookup', status: 500 });
  await rate('ios');
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(told.mock.lastCall?.[0].message).toMatch('try again');
});
