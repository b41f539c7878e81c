import NiceModal from '@ebay/nice-modal-react';
import { act, screen } from '@testing-library/react-native';
import { RewardStamp } from '@/components/loyalty/rewards/RewardStamp';
import { translator } from '@/i18n/translator';
import { OrderTotal } from '@/screens/account/orders/OrderTotal';
import { readOrder } from '@/services/orders/readOrder';
import { useCodePushStore } from '@/services/updates/codePushStore';
import { openScreen } from '@/testing/openScreen';
import { ModalUpdateApp } from './update/ModalUpdateApp';

const usd = (amount: string) => ({ amount, currencyCode: 'USD' });
const value = { __typename: 'MoneyV2', ...usd('5') };
const order = readOrder({
  totalShippingPrice: usd('5'),
  discountApplications: { nodes: [{ targetType: 'SHIPPING_LINE', value }] },
  lineItems: { nodes: [] },
});

test('an order, a reward and an update speak the language of the shop', async () => {
  translator.addBundle('pl', {
    home: { new_app_available: 'Nowa wersja', new_app_available_button: 'Zaktualizuj' },
    storefront: { free_shipping: 'Darmowa dostawa', amount_discount: 'Rabat kwotowy' },
  });
  translator.changeLanguage('pl');
  useCodePushStore.setState({ versionUpdate: { label: 'v2' } as never });
  await openScreen(() => (
    <>
      <OrderTotal order={order} />
      <RewardStamp type="amount_discount" />
    </>
  ));
  await act(async () => void NiceModal.show(ModalUpdateApp));
  await screen.findByText('Nowa wersja');
  for (const words of ['Zaktualizuj', 'Darmowa dostawa', 'Rabat kwotowy'])
    expect(screen.getByText(words)).toBeOnTheScreen();
});
