import { createRef, useState, type ReactElement, type ReactNode, type RefObject } from 'react';
import type { FlatList, ScrollViewInstance } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { createFastContext } from './createFastContext';

interface ScreenContextState {
  /** How far the screen's body is scrolled; none until the body is drawn. */
  scrollY?: SharedValue<number>;
  flatListRef: RefObject<FlatList | null>;
  scrollViewRef: RefObject<ScrollViewInstance | null>;
  /** The lower edge of the large title within the body's content. */
  largeTitleHeight?: number;
  largeTitle?: string | ReactElement;
  /** The screen has drawn a large title. */
  isLargeTitle: boolean;
}

const { Provider, useStore } = createFastContext<ScreenContextState>({
  flatListRef: createRef(),
  scrollViewRef: createRef(),
  largeTitle: '',
  isLargeTitle: false,
});

/** What a screen's header, body and title know of each other. Every screen has one around it. */
export function ScreenProvider({ children }: { children?: ReactNode }) {
  const [handles] = useState(() => ({
    flatListRef: createRef<FlatList>(),
    scrollViewRef: createRef<ScrollViewInstance>(),
  }));
  return <Provider value={handles}>{children}</Provider>;
}

export const useScreenContext = useStore;
