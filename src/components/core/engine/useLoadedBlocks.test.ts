import { renderHook, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { registerElements } from './registry';
import { useLoadedBlocks } from './useLoadedBlocks';

test('a block whose code arrives just after the page was drawn does not stay away', async () => {
  let isThere = false;
  const late = Object.assign(() => null, {
    isLoaded: () => isThere,
    load: () => Promise.resolve(),
  });
  registerElements({ late });
  const blocks = [{ id: 1, type: 'late', visibility: true, elements: { late: {} } }];
  const { result } = renderHook(() => {
    useLayoutEffect(() => void (isThere = true));
    return useLoadedBlocks(blocks);
  });
  await waitFor(() => expect(result.current).toEqual(blocks));
});
