import { screen } from '@testing-library/react-native';
import { addToCart } from '@/services/cart/addToCart';
import { goods } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { deliveryApp } from '../../../../demo/data/integrations';
import { CartScreen } from '../CartScreen';

const demo = useDemoShop();

test('a shop that only delivers asks for the address at once', async () => {
  const setup = { locations: [{ id: 3, type: 'delivery', name: 'The van' }] };
  demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } });
  demo.rule({ path: 'delivery_pickup', merge: { data: { setup } } });
  await addToCart([goods('ceramic-mug')]);
  await openScreen(CartScreen);
  await screen.findByLabelText('Enter your address');
  expect(screen.getByRole('radio', { name: 'Local delivery' })).toBeChecked();
});
