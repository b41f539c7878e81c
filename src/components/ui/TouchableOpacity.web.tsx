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
} from 'react-native';
import type { TouchableOpacity as Phone, TouchableOpacityProps } from './TouchableOpacity';

/** Whether a touchable stands in another one. */
const Inside = createContext(false);

/**
 * As on phones, with what react-native-web leaves out: `hitSlop`, the space bar on check boxes, tabs and
 * the like, the Enter key on links, touchables in touchables, and buttons that keep the focus while busy.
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
  const isWaiting = Boolean(disabled && props['aria-busy']);

  const area = useRef<View>(null);
  useImperativeHandle(ref, () => area.current as View);
  useLayoutEffect(() => {
    const node = area.current as unknown as Element;
    // A `<button>` must not hold another one: an inner one is a plain element that is called a button.
    if (isInnerButton) node.setAttribute('role', 'button');
    // The browser takes the focus from a disabled button, so one that is only busy just says so.
    if (isWaiting) node.setAttribute('aria-disabled', 'true');
    else if (!disabled) node.removeAttribute('aria-disabled');
  }, [isInnerButton, isWaiting, disabled]);

  const keys = {
    onKeyDownCapture: (event: KeyboardEvent) => {
      const isMissing = event.key === (role === 'link' ? 'Enter' : ' ');
      if (!isMissing || event.target !== event.currentTarget || event.repeat || disabled) return;
      event.preventDefault();
      onPress?.(event as unknown as GestureResponderEvent);
    },
  };
  return (
    <Touchable
      activeOpacity={0.5}
      accessibilityRole={isInnerButton ? undefined : role}
      {...(role && role !== 'button' && keys)}
      {...props}
      {...(isWaiting && waiting)}
      ref={area}
      style={[styles.ring, props.style]}
    >
      {hitSlop ? <View aria-hidden style={[styles.slop, outwards(hitSlop)]} /> : null}
      <Inside value={isInner || role === 'button'}>{children}</Inside>
    </Touchable>
  );
};

const waiting = { disabled: false, onPress: undefined, onLongPress: undefined };

const outwards = (slop: Insets | number) => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return { top: -top, bottom: -bottom, left: -left, right: -right };
};

const styles = StyleSheet.create({
  // the browser draws a ring around what the keyboard reaches; a gap sets it off from the frame
  ring: { outlineOffset: 2 },
  slop: { position: 'absolute' },
});
