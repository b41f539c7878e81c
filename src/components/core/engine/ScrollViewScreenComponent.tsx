import { Fragment, useImperativeHandle, type ReactNode, type Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { keyboardAware, KeyboardRoom } from '@/platform/KeyboardRoom';
import { useScreenContext } from './ScreenProvider';
import { useScrollViewScreen, type ScreenBodyProps } from './useScrollViewScreen';

interface ScrollViewScreenProps
  extends Omit<ScrollViewProps, 'onScroll' | 'contentContainerStyle'>, ScreenBodyProps {
  /** Keeps the focused field above the keyboard. */
  scrollViewKeyboard?: boolean;
  children?: ReactNode;
  ref?: Ref<ScrollViewInstance | null>;
}

/** The scrolling body of a screen. */
export function ScrollViewScreenComponent({
  title,
  headerStyle,
  onEndReached,
  onEndReachedThreshold,
  scrollViewKeyboard = false,
  children,
  ref,
  ...props
}: ScrollViewScreenProps) {
  const { contentContainerStyle } = props;
  const [scrollViewRef] = useScreenContext((state) => state.scrollViewRef);
  useImperativeHandle<ScrollViewInstance | null, ScrollViewInstance | null>(
    ref,
    () => scrollViewRef.current,
  );
  const { scrollHandler, headerTitle } = useScrollViewScreen({
    title,
    headerStyle,
    contentContainerStyle,
    onEndReached,
    onEndReachedThreshold,
  });
  const Room = scrollViewKeyboard ? KeyboardRoom : Fragment;
  return (
    <Room>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...(scrollViewKeyboard && keyboardAware)}
        {...props}
        ref={scrollViewRef}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
      >
        {headerTitle}
        {children}
      </Animated.ScrollView>
    </Room>
  );
}
