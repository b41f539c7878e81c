import { fireEvent, screen } from '@testing-library/react-native';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { AddressInput } from './AddressInput';
import { DeliveryProviderWrapper } from './deliveryPickupStore';

useDemoShop();

const van = { id: 3, type: 'delivery' as const, storeLatitude: 45.5301, storeLongitude: -122.6839 };

test('of streets with the same name the one near the shop comes first, wherever the phone is', async () => {
  await openScreen(() => (
    <DeliveryProviderWrapper>
      <AddressInput storeLocation={van} />
    </DeliveryProviderWrapper>
  ));
  fireEvent.press(await screen.findByLabelText('Enter your address'));
  fireEvent.changeText(await screen.findByPlaceholderText('Type address...'), 'linden');
  const [first] = await screen.findAllByText(/, OR, USA$/);
  expect(first).toHaveTextContent('Portland, OR, USA');
});
