import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

test('a screen whose code was fetched ahead of time is there at once', async () => {
  const Orders = lazyScreen(async () => () => <Text>Your orders</Text>);
  await act(async () => Orders.preload?.());
  render(<Orders />);
  expect(screen.getByText('Your orders')).toBeVisible();
});
