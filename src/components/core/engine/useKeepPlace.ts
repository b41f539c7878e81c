import { useRef, type RefObject } from 'react';
import type { FlatList, FlatListProps, LayoutChangeEvent } from 'react-native';

/** Milliseconds in which everything gets its new size. */
const SETTLING = 1000;

const topOf = (view: Element) => view.getBoundingClientRect().top;

/** What runs through the line a third down the list, or begins below it, however deep it lies. */
function inFront(list: Element) {
  const { top, height } = list.getBoundingClientRect();
  const isReached = (view: Element) => view.getBoundingClientRect().bottom > top + height / 3;
  let view = list;
  for (let next: Element | undefined = list; next; next = [...next.children].find(isReached))
    view = next;
  return view;
}

/**
 * In a phone that is unfolded cards get wider, and so higher. The one that people were looking at stays in front of them,
 * instead of being pushed away by all those above it. Screens may want to know the size of their content, too.
 */
export function useKeepPlace(
  list: RefObject<FlatList | null>,
  onContentSizeChange?: FlatListProps<never>['onContentSizeChange'],
) {
  const width = useRef(0);
  const held = useRef<{ view: Element; top: number; since: number }>(undefined);
  /** The views of phones know these members of browsers' elements, too. */
  const elements = () => {
    const body = list.current?.getNativeScrollRef() as unknown as Element | null | undefined;
    const content = body?.lastElementChild; // a phone may have the wheel of a refresh before it
    return body && content ? { body, scrolled: topOf(body) - topOf(content) } : undefined;
  };

  return {
    /**
     * Cards are given their width only after this. What follows the list's by itself, such as a banner, has done so
     * already: whatever it has pushed away stays there.
     */
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (!layout.width || layout.width === width.current) return;
      const { body, scrolled = 0 } = (width.current && elements()) || {};
      width.current = layout.width;
      if (!body || scrolled < 1) return; // who is at the top stays there
      const view = inFront(body);
      held.current = { view, top: topOf(view), since: Date.now() };
    },
    onContentSizeChange(...size: [width: number, height: number]) {
      onContentSizeChange?.(...size);
      const { view, top = 0, since = 0 } = held.current ?? {};
      if (!view?.isConnected || Date.now() - since > SETTLING) return;
      const offset = (elements()?.scrolled ?? 0) + topOf(view) - top;
      list.current?.scrollToOffset({ offset, animated: false });
    },
    onScrollBeginDrag() {
      held.current = undefined;
    },
  };
}
