import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import type { SheetScrollView as Phone } from './SheetScrollView';

const canScrollUp = (from: EventTarget | null, until: HTMLElement) => {
  for (let node = from; node instanceof Element; node = node.parentElement) {
    if (node.scrollTop > 0) return true;
    if (node === until) break;
  }
  return false;
};

/** A pull down from the top moves the sheet; whatever else a finger does is left to the browser. */
function leavePullsToSheet(scroller: HTMLElement) {
  let start: Touch | undefined;
  const begin = (event: TouchEvent) => {
    start = event.touches[0];
  };
  const move = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (!start || !touch) return;
    const right = touch.clientX - start.clientX;
    const down = touch.clientY - start.clientY;
    const isPull = down > Math.abs(right) && !canScrollUp(event.target, scroller);
    if (isPull && event.cancelable) event.preventDefault();
  };
  scroller.addEventListener('touchstart', begin, { passive: true });
  scroller.addEventListener('touchmove', move, { passive: false });
  return () => {
    scroller.removeEventListener('touchstart', begin);
    scroller.removeEventListener('touchmove', move);
  };
}

/** The package's own scroll view blocks every swipe that begins with the slightest move down. */
export const SheetScrollView: typeof Phone = (({ children, contentContainerStyle, ...props }) => {
  const { animatedLayoutState, enableDynamicSizing } = useBottomSheetInternal();
  const content = useRef<ViewInstance>(null);
  useEffect(() => {
    const scroller = (content.current as unknown as HTMLElement).parentElement?.parentElement;
    return scroller ? leavePullsToSheet(scroller) : undefined;
  }, []);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...(props as ScrollViewProps)}
      style={styles.scroll}
      contentContainerStyle={styles.grow}
    >
      <View
        ref={content}
        style={contentContainerStyle as StyleProp<ViewStyle>}
        onLayout={({ nativeEvent }) => {
          if (!enableDynamicSizing) return;
          const { height } = nativeEvent.layout;
          animatedLayoutState.modify((state) => {
            'worklet';
            state.contentHeight = height;
            return state;
          });
        }}
      >
        {children}
      </View>
    </ScrollView>
  );
}) as typeof Phone;

const styles = StyleSheet.create({
  scroll: { flex: 1, overscrollBehavior: 'contain' } as object,
  grow: { flexGrow: 1 },
});
