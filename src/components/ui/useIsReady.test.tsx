import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useIsReady } from './useIsReady';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Draws the hook in a screen at a place of its stack; returns what ends the opening transition. */
function open(index: number) {
  let end = () => {};
  const navigation = {
    getState: () => ({ type: 'stack', index }),
    addListener: (_event: string, listener: () => void) => {
      end = listener;
      return () => undefined;
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  );
  const { result } = renderHook(useIsReady, { wrapper });
  return { result, end: () => act(() => end()) };
}

test('a pushed screen waits for its transition', () => {
  const { result, end } = open(1);
  act(() => jest.advanceTimersByTime(100));
  expect(result.current).toBe(false);
  end();
  expect(result.current).toBe(true);
});

test('a screen that reports no transition is ready all the same', () => {
  const { result } = open(1);
  act(() => jest.runAllTimers());
  expect(result.current).toBe(true);
});
