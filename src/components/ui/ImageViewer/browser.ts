import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Which motions a browser keeps for its own scrolling. Phones need nothing. */
export const useTouchAction = (
  _view: RefObject<ViewInstance | null>,
  _action: 'none' | 'pan-x',
) => {};

/** Arrow keys turn the pages in a browser. */
export const useArrowKeys = (_turn: (pages: 1 | -1) => void) => {};
