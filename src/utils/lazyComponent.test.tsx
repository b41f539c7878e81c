import { act, renderAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { lazyComponent } from './lazyComponent';

test('what was opened during a break of the line comes when the line is back', async () => {
  jest.useFakeTimers();
  const lost = new Error('Connection lost');
  const fetchCode = jest
    .fn()
    .mockRejectedValueOnce(lost)
    .mockRejectedValueOnce(lost)
    .mockResolvedValue({ default: () => <Text>Your cart is empty</Text> });
  const Empty = lazyComponent(fetchCode);
  await expect(Empty.load()).rejects.toBe(lost); // asked for ahead of time
  await renderAsync(
    <Suspense fallback={<Text>Waiting</Text>}>
      <Empty />
    </Suspense>,
  );
  const shown = () => screen.toJSON(); // its queries lose what takes the place of a fallback
  expect(shown()).toMatchObject({ children: ['Waiting'] });
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(shown()).toMatchObject({ children: ['Your cart is empty'] });
});
