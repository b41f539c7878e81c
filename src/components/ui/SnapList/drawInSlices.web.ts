import { startTransition, type Component } from 'react';
import type { FlatList } from 'react-native';

/**
 * Lets React pause while it draws the cells that come next: a finger goes before, and a block can be as expensive as a
 * whole page. The list of react-native-web draws them in one go.
 */
export function drawInSlices(list: FlatList | null) {
  const cells = (list as unknown as { _listRef?: Component } | null)?._listRef;
  if (!cells) return;
  const setState = cells.setState.bind(cells);
  cells.setState = (...change: Parameters<typeof setState>) =>
    startTransition(() => setState(...change));
}
