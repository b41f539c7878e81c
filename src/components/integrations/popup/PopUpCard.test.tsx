import NiceModal from '@ebay/nice-modal-react';
import { act, screen, waitFor } from '@testing-library/react-native';
import { WebView } from '@/platform/WebView';
import type { ShopProfile } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { webPage } from '@/testing/webPage';
import { ZipChecker } from '../zip/ZipChecker';
import PopUpCard from './PopUpCard';

useDemoShop();
const shop = { name: 'The card', shop_url: 'https://shop.test' } as ShopProfile;

test('a card that comes while the zip checker is open waits until that has closed', async () => {
  await openScreen(() => <PopUpCard shop={shop} />);
  act(() => void NiceModal.show(ZipChecker));
  await screen.findAllByLabelText('Delivery check');
  const website = () =>
    screen
      .UNSAFE_getAllByType(WebView)
      .find(
        ({ props }) => props.source && 'uri' in props.source && props.source.uri === shop.shop_url,
      )!;
  await waitFor(() => expect(website()).toBeDefined(), { timeout: 5000 });
  const payload = { modalCard: '<p>Hello</p>', style: '' };
  await webPage(website).post(JSON.stringify({ type: 'CARD', payload }));
  expect(screen.queryAllByLabelText('The card')).toEqual([]);
  act(() => void NiceModal.remove(ZipChecker));
  await screen.findAllByLabelText('The card');
});
