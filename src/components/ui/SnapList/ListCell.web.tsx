import { View, type CellRendererProps, type LayoutChangeEvent } from 'react-native';

/** A list's cell, which tells its place to the fraction. */
export const ListCell = <Item,>({ onLayout, ...cell }: CellRendererProps<Item>) => (
  <View {...cell} onLayout={onLayout && ((event) => onLayout(measured(event)))} />
);

type LayoutOfNode = LayoutChangeEvent['nativeEvent'] & { target: HTMLElement };

/**
 * react-native-web 0.21 measures whole pixels. What stands in for the cells that leave the window would be a little too
 * high or too low: all cells below would move, if only by a hair, and be painted anew.
 */
function measured(event: LayoutChangeEvent): LayoutChangeEvent {
  const { layout: rounded, target: cell } = event.nativeEvent as LayoutOfNode;
  const list = cell.parentElement?.getBoundingClientRect();
  if (!list) return event;
  const { left, top, width, height } = cell.getBoundingClientRect();
  const layout = { x: left - list.left, y: top - list.top, width, height };
  // while a page grows or turns, its places on the screen are not those in the list
  const isRounded = (['x', 'y', 'width', 'height'] as const).every(
    (side) => Math.abs(layout[side] - rounded[side]) <= 1,
  );
  return isRounded ? { ...event, nativeEvent: { ...event.nativeEvent, layout } } : event;
}
