import { swallowClick } from '@/platform/swallowClick.web';

/** A finger or the mouse begins to drag, lifts, or the list has come to rest. */
export type Motion = 'begin' | 'lift' | 'rest';

interface Options {
  horizontal: boolean;
  /** The first item lies at the right end. */
  isFromRight: boolean;
  isDraggable: boolean;
  /** Where the list may rest, given the length of a page and the last offset. */
  snapPoints?: (page: number, end: number) => number[];
  tell: (motion: Motion) => void;
}

const QUIET = 120; // ms without a scroll event: browsers have no surer sign of rest
const SLOP = 10; // a mouse moves this far before a press becomes a drag

/** Watches a scrolling element, and lets a mouse drag it. Returns what ends that. */
export function followMotion(node: HTMLElement, options: Options) {
  const { horizontal, isFromRight, isDraggable, snapPoints, tell } = options;
  const offset = () => (horizontal ? node.scrollLeft : node.scrollTop);
  const place = (event: PointerEvent) => (horizontal ? event.clientX : event.clientY);
  // the element's "scrollTo" has been replaced by the list's own
  const moveTo = (to: number, behavior: ScrollBehavior) =>
    node.scroll({ [horizontal ? 'left' : 'top']: to, behavior });
  const nearest = (wanted: number) => {
    const [page, whole] = horizontal
      ? [node.offsetWidth, node.scrollWidth]
      : [node.offsetHeight, node.scrollHeight];
    const distance = (point: number) => Math.abs(point - wanted);
    const points = snapPoints?.(page, whole - page) ?? [];
    return points.reduce(
      (best, point) => (distance(point) < distance(best) ? point : best),
      points[0] ?? wanted,
    );
  };

  let quiet: ReturnType<typeof setTimeout> | undefined;
  let isHeld = false;
  let isDragged = false;
  let isInMotion = false;
  let drag: { from: number; place: number; isMoving: boolean } | undefined;

  const settle = (wanted: number) => {
    // A page that was left in mid-motion is not laid out: its lists seem to rest at their beginning.
    const isShown = node.getClientRects().length > 0;
    const to = nearest(wanted);
    if (isShown && Math.abs(to - offset()) > 2) return moveTo(to, 'smooth');
    node.style.removeProperty('scroll-snap-type');
    isInMotion = false;
    if (isShown) tell('rest');
  };
  const waitForRest = () => {
    clearTimeout(quiet);
    if (isHeld) return;
    const place = offset();
    // a key may have sent it on just now, of which no event tells yet
    quiet = setTimeout(() => (offset() === place ? settle(place) : waitForRest()), QUIET);
  };
  const hold = () => void (isHeld = true);
  const lift = () => {
    isHeld = false;
    if (isDragged) tell('lift');
    isDragged = false;
    if (isInMotion) waitForRest();
  };
  const scrolled = (event: Event) => {
    if (event.target !== node) return;
    isInMotion = true;
    if (isHeld && !isDragged) tell('begin');
    isDragged = isHeld;
    waitForRest();
  };

  const press = (event: PointerEvent) => {
    if (event.pointerType === 'mouse' && event.button === 0 && isDraggable)
      drag = { from: offset(), place: place(event), isMoving: false };
  };
  const move = (event: PointerEvent) => {
    if (!drag) return;
    const way = place(event) - drag.place;
    if (!drag.isMoving && Math.abs(way) < SLOP) return;
    if (!drag.isMoving) {
      drag.isMoving = true;
      node.style.setProperty('scroll-snap-type', 'none');
      hold();
    }
    moveTo(drag.from - (isFromRight ? -way : way), 'instant');
  };
  const release = () => {
    const { from, isMoving } = drag ?? {};
    drag = undefined;
    if (from === undefined || !isMoving) return;
    swallowClick();
    lift();
    // a quarter of a page is enough to turn it
    const page = horizontal ? node.offsetWidth : node.offsetHeight;
    if (snapPoints) settle(offset() + (Math.sign(offset() - from) * page) / 4);
  };
  const keepPicture = (event: Event) => event.preventDefault();
  const markNothing = (event: Event) => void (drag && event.preventDefault());

  const listeners = new AbortController();
  const { signal } = listeners;
  const passive = { signal, passive: true };
  node.addEventListener('scroll', scrolled, passive);
  node.addEventListener('touchstart', hold, passive);
  node.addEventListener('touchend', lift, passive);
  node.addEventListener('touchcancel', lift, passive);
  node.addEventListener('pointerdown', press, passive);
  node.addEventListener('dragstart', keepPicture, { signal });
  node.addEventListener('selectstart', markNothing, { signal });
  window.addEventListener('pointermove', move, passive);
  window.addEventListener('pointerup', release, passive);
  return () => {
    clearTimeout(quiet);
    listeners.abort();
  };
}
