import { FlatList, type FlatListProps } from 'react-native';
import type { Ref } from 'react';

export interface SnapListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** The platform's list. Its browser twin adds what browsers lack: snapping, and the end of a motion. */
export const SnapList = <Item,>(props: SnapListProps<Item>) => <FlatList {...props} />;
