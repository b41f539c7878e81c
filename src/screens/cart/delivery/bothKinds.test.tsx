import { fireEvent, screen } from '@testing-library/react-native';
import { addToCart } from '@/services/cart/addToCart';
import { goods } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { deliveryApp } from '../../../../demo/data/integrations';
import { CartScreen } from '../CartScreen';

const demo = useDemoShop();
const choose = async (name: RegExp | string) =>
  fireEvent.press(await screen.findByRole('radio', { name }));

test('who only looks at a delivery still picks up where they have chosen to', async () => {
  demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } });
  await addToCart([goods('ceramic-mug')]);
  await openScreen(CartScreen);
  await choose(/workshop/);
  await choose('Local delivery');
  await choose('Store pickup');
  expect(await screen.findByRole('radio', { name: /workshop/ })).toBeChecked();
});
