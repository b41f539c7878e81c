import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

const press = () => fireEvent.press(screen.getByText('Try again'));
const wait = () => jest.advanceTimersByTimeAsync(3000);

test.each([
  ['can be tried again', press],
  ['comes by itself when the line is back', wait],
])('a screen whose code did not arrive says so and %s', async (_case, retry) => {
  jest.useFakeTimers();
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
  expect(screen.getByText('Try again')).toBeVisible();
  await act(async () => await retry());
  expect(screen.getByText('Your orders')).toBeVisible();
  expect(fetchCode).toHaveBeenCalledTimes(2);
});
