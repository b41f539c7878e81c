import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

test('a screen whose code did not arrive says so and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetchCode = jest
    .fn()
    .mockRejectedValueOnce(new Error('Connection lost'))
    .mockResolvedValue(() => <Text>Your orders</Text>);
  const Orders = lazyScreen(fetchCode);
  await renderAsync(
    <>
      <Text>Home</Text>
      <ScreenBoundary>
        <Orders />
      </ScreenBoundary>
    </>,
  );
  expect(screen.getByText('Home')).toBeVisible();
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('Your orders')).toBeVisible();
  expect(fetchCode).toHaveBeenCalledTimes(2);
});
