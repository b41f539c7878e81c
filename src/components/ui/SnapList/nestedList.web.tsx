import { View, type FlatList, type HostInstance, type ViewProps } from 'react-native';
import type { nestedList as phone } from './nestedList';

/**
 * Tells a list where it begins within the list that it scrolls with. react-native-web 0.21 forgets how far
 * that one is scrolled: the inner list then believes itself twice as far down, draws its items far below
 * the window, and asks for one page after the other.
 */
function ref(list: FlatList | null) {
  const node = list?.getNativeScrollRef() as HostInstance | undefined;
  if (!node || Object.hasOwn(node, 'isNested')) return;
  const { measureLayout } = node;
  const measure: typeof measureLayout = (outer, done, fail) =>
    measureLayout(
      outer,
      (left, top, width, height) =>
        done(left, top + (outer as unknown as HTMLElement).scrollTop, width, height),
      fail,
    );
  Object.assign(node, { isNested: true, measureLayout: measure });
}

/** A screen below another one has no size: what the list knows of its cells must outlast that. */
const CellRendererComponent = ({ onLayout, ...cell }: ViewProps) => (
  <View {...cell} onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)} />
);

export const nestedList: typeof phone = { ref, CellRendererComponent };
