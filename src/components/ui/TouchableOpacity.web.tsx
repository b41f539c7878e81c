import { createContext, use, type KeyboardEvent } from 'react';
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

/** A `<button>` must not hold another one: an inner touchable is a plain element that is called a button. */
const callButton = (node: unknown) => (node as Element | null)?.setAttribute('role', 'button');

/**
 * As on phones, with what react-native-web leaves out: `hitSlop`, the space bar on check boxes, tabs and
 * the like, the Enter key on links, and touchables in touchables.
 */
export const TouchableOpacity: typeof Phone = ({
  hitSlop,
  children,
  accessibilityRole,
  ...props
}: TouchableOpacityProps) => {
  const isInner = use(Inside);
  const { onPress, disabled } = props;
  const role = accessibilityRole ?? (onPress ? 'button' : undefined);
  const isInnerButton = isInner && role === 'button';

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
      {...(isInnerButton && { ref: callButton })}
      {...(role && role !== 'button' && keys)}
      {...props}
      style={[styles.ring, props.style]}
    >
      {hitSlop ? <View aria-hidden style={[styles.slop, outwards(hitSlop)]} /> : null}
      <Inside value={isInner || role === 'button'}>{children}</Inside>
    </Touchable>
  );
};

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
