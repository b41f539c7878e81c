interface Cell extends HTMLElement {
  /** What react-native-web calls when the cell's size changes. */
  __reactLayoutHandler?: (event: { nativeEvent: { layout: object; target: Cell } }) => void;
}

/**
 * Tells a list when its cells are pushed up or down. react-native-web 0.21 speaks of sizes only: once a cell has
 * grown, the list takes those below it for where they were, and the page jumps when they leave the window.
 */
export function followCells(list: HTMLElement) {
  const content = list.firstElementChild;
  if (!content || getComputedStyle(list).overflowY === 'visible') return undefined;
  const places = new WeakMap<Element, number>();
  const observer = new ResizeObserver(() => {
    if (!list.offsetHeight) return; // below another screen nothing has a place
    for (const cell of content.children as Iterable<Cell> & HTMLCollection) {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = cell;
      const hasMoved = places.get(cell) !== y;
      places.set(cell, y);
      if (hasMoved)
        cell.__reactLayoutHandler?.({
          nativeEvent: { layout: { x, y, width, height }, target: cell },
        });
    }
  });
  observer.observe(content);
  return () => observer.disconnect();
}
