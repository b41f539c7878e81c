import {
  createContext,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type KeyboardEvent,
} from 'react';
import {
  StyleSheet,
  TouchableOpacity as Touchable,
  View,
  type GestureResponderEvent,
  type Insets,
  type ViewInstance,
} from 'react-native';
import '@/platform/choiceKeys.web'; // arrow keys for radio groups and tabs
import type { TouchableOpacity as Phone, TouchableOpacityProps } from './TouchableOpacity';

/** Whether a touchable stands in another one. */
const Inside = createContext(false);

/**
 * As on phones, with what react-native-web leaves out: `hitSlop`, the space bar on check boxes, tabs and
 * the like, the Enter key on links, touchables in touchables, and buttons that keep the focus when they are
 * switched off.
 */
export const TouchableOpacity: typeof Phone = ({
  ref,
  hitSlop,
  children,
  accessibilityRole,
  ...props
}: TouchableOpacityProps) => {
  const isInner = use(Inside);
  const { onPress, disabled } = props;
  const role = accessibilityRole ?? (onPress ? 'button' : undefined);
  const isInnerButton = isInner && role === 'button';
  // The browser takes the focus from a disabled button, so ours only say that they are.
  const isOff = Boolean(role && disabled);
  const isBusy = props['aria-busy'] === true;

  const area = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => area.current as ViewInstance);
  useLayoutEffect(() => {
    const node = area.current as unknown as Element;
    // A `<button>` must not hold another one: an inner one is a plain element that is called a button.
    if (isInnerButton) node.setAttribute('role', 'button');
    if (isOff) node.setAttribute('aria-disabled', 'true');
    else if (!disabled) node.removeAttribute('aria-disabled');
  }, [isInnerButton, isOff, disabled]);

  const keys = {
    onKeyDownCapture: (event: KeyboardEvent) => {
      if (event.target !== event.currentTarget || ![' ', 'Enter'].includes(event.key)) return;
      if (disabled) {
        event.preventDefault();
        event.stopPropagation(); // a touchable around would take the press
        return;
      }
      const isMissing = role !== 'button' && event.key === (role === 'link' ? 'Enter' : ' ');
      if (!isMissing || event.repeat) return;
      event.preventDefault();
      onPress?.(event as unknown as GestureResponderEvent);
    },
    onFocus: (event: Parameters<NonNullable<TouchableOpacityProps['onFocus']>>[0]) => {
      if (event.target === event.currentTarget)
        keepRingWhole(event.currentTarget as unknown as HTMLElement);
      props.onFocus?.(event);
    },
  };
  return (
    <Touchable
      activeOpacity={0.5}
      accessibilityRole={isInnerButton ? undefined : role}
      {...props}
      {...(role && keys)}
      {...(isOff && { ...off, focusable: isBusy && props.focusable })}
      ref={area}
      style={[styles.ring, props.style, isOff && !isBusy && styles.off]}
    >
      {hitSlop ? (
        <View aria-hidden style={[styles.slop, outwards(hitSlop, borderOf(props.style))]} />
      ) : null}
      <Inside value={isInner || role === 'button'}>{children}</Inside>
    </Touchable>
  );
};

const off = { disabled: false, onPress: undefined, onLongPress: undefined };

/** Where a list or a frame would cut the ring off, it is drawn within the element. */
function keepRingWhole(node: HTMLElement) {
  const ring = node.getBoundingClientRect();
  const cuts = (box: HTMLElement) => {
    if (getComputedStyle(box).overflow === 'visible') return false;
    const { top, bottom, left, right } = box.getBoundingClientRect();
    return (
      ring.top - RING < top ||
      ring.bottom + RING > bottom ||
      ring.left - RING < left ||
      ring.right + RING > right
    );
  };
  let isCut = false;
  for (let box = node.parentElement; box && !isCut; box = box.parentElement) isCut = cuts(box);
  node.style.outlineOffset = isCut ? '-2px' : '';
}

/** Points that the ring needs around an element. */
const RING = 4;

const borderOf = (style: TouchableOpacityProps['style']) =>
  Number(StyleSheet.flatten(style)?.borderWidth) || 0;

/** Places are counted from within the border. */
const outwards = (slop: Insets | number, border: number) => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return {
    top: -top - border,
    bottom: -bottom - border,
    left: -left - border,
    right: -right - border,
  };
};

const styles = StyleSheet.create({
  // the browser draws a ring around what the keyboard reaches; a gap sets it off from the frame
  ring: { outlineOffset: 2 },
  // a touchable around takes the press, as on phones; one that is busy keeps it
  off: { pointerEvents: 'box-none', cursor: 'auto' },
  slop: { position: 'absolute' },
});
