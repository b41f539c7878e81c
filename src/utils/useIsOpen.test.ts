import { renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { useIsOpen } from './useIsOpen';

test('a sheet is open as soon as it can be pressed, which is before its effects have run', () => {
  let atFirst: boolean | undefined;
  renderHook(() => {
    const isOpen = useIsOpen();
    useLayoutEffect(() => {
      atFirst ??= isOpen.current;
    });
  });
  expect(atFirst).toBe(true);
});
