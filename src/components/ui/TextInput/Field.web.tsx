import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

type PressEvent = Parameters<NonNullable<TextInputProps['onPressIn']>>[0];

/**
 * As on phones, where presses on a field are reported: fields that open a picker rely on it.
 * Enter and the space bar do the same on a field that takes no text.
 */
export function Field({
  ref,
  autoFocus = false,
  onPress,
  onPressIn,
  onKeyPress,
  style,
  ...props
}: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance);
  // In a sheet that is still rising the browser would scroll to the field, and leave the sheet too high.
  useLayoutEffect(() => {
    if (autoFocus) (field.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [autoFocus]);

  const press = (event: unknown) => {
    onPressIn?.(event as PressEvent);
    onPress?.(event as PressEvent);
  };
  const isPicker = Boolean(onPressIn) && (props.readOnly || props.editable === false);
  return (
    <TextInput
      ref={field}
      {...props}
      {...{ onClick: press }}
      style={[style, styles.quiet]}
      onKeyPress={(event) => {
        onKeyPress?.(event);
        if (!isPicker || !['Enter', ' '].includes(event.nativeEvent.key)) return;
        event.preventDefault();
        press(event);
      }}
    />
  );
}

// The frame around shows the focus. Phones know no "none".
const styles = StyleSheet.create({ quiet: { outlineStyle: 'none' as 'solid' } });
