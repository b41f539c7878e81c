import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { openScreen } from '@/testing/openScreen';
import { useAskingAgain } from './useAskingAgain';

test('of forty blocks few ask a shop that is down; once it answers, all of them do', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const ask = jest.fn(async () => ({ isSuccess: false }));
  function Block() {
    const [isMissing, setMissing] = useState(true);
    useAskingAgain(isMissing, async () => {
      const answer = await ask();
      setMissing(!answer.isSuccess);
      return answer;
    });
    return null;
  }
  const blocks = Array.from({ length: 40 }, (_, at) => <Block key={at} />);
  await openScreen(() => blocks);
  const waitSeconds = async (count: number) => {
    for (let at = 0; at < count; at += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  await waitSeconds(60);
  expect(ask.mock.calls.length).toBeGreaterThan(4);
  expect(ask.mock.calls.length).toBeLessThan(40);

  ask.mockClear();
  ask.mockResolvedValue({ isSuccess: true });
  await waitSeconds(30);
  expect(ask).toHaveBeenCalledTimes(40);
});
