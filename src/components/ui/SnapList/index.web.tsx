import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type CellRendererProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { SnapListProps } from '.';
import { followMotion, type Motion } from './followMotion.web';

export type { SnapListProps };

/**
 * The platform's list with what it leaves out in a browser: snap points, dragging with a mouse, and
 * the events that tell of a finger and of the end of a motion. Snapping itself is the browser's own.
 */
export function SnapList<Item>({
  ref,
  pagingEnabled,
  snapToInterval,
  snapToOffsets,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd,
  style,
  ...list
}: SnapListProps<Item>) {
  const own = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => own.current as FlatList<Item>);
  const { scrollEnabled = true, contentContainerStyle } = list;
  const horizontal = Boolean(list.horizontal);
  const snaps = Boolean(pagingEnabled || snapToInterval || snapToOffsets);

  const snapPoints = useEffectEvent((page: number, end: number) => {
    const step = snapToInterval || page;
    const points =
      snapToOffsets ?? Array.from({ length: Math.ceil(end / step) + 1 }, (_, i) => i * step);
    return points.map((point) => Math.min(point, end));
  });
  const tell = useEffectEvent((motion: Motion, node: HTMLElement) => {
    const listener = { begin: onScrollBeginDrag, lift: onScrollEndDrag, rest: onMomentumScrollEnd };
    listener[motion]?.(scrollEvent(node));
  });

  useEffect(() => {
    const node: HTMLElement | undefined = own.current?.getScrollableNode();
    if (!node || !(horizontal || snaps)) return;
    return followMotion(node, {
      horizontal,
      isDraggable: scrollEnabled,
      snapPoints: snaps ? (page, end) => snapPoints(page, end) : undefined,
      tell: (motion) => tell(motion, node),
    });
  }, [horizontal, scrollEnabled, snaps]);

  return (
    <FlatList
      {...list}
      ref={own}
      CellRendererComponent={snaps ? SnapCell : list.CellRendererComponent}
      style={snaps ? [style, snapStyle(horizontal, contentContainerStyle)] : style}
    />
  );
}

const SnapCell = <Item,>({ style, children, onLayout }: CellRendererProps<Item>) => (
  <View onLayout={onLayout} style={[style, cellStyle]}>
    {children}
  </View>
);
const cellStyle = { scrollSnapAlign: 'start' } as ViewStyle;

/** Cells rest where the first one lies: behind the content's own padding. */
function snapStyle(horizontal: boolean, content: StyleProp<ViewStyle>) {
  const { padding = 0, ...sides } = StyleSheet.flatten(content) ?? {};
  return (horizontal
    ? {
        scrollSnapType: 'x mandatory',
        scrollPaddingLeft: sides.paddingLeft ?? sides.paddingHorizontal ?? padding,
      }
    : {
        scrollSnapType: 'y mandatory',
        scrollPaddingTop: sides.paddingTop ?? sides.paddingVertical ?? padding,
      }) as unknown as ViewStyle;
}

const scrollEvent = (node: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;
