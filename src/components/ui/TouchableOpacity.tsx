import type { ComponentProps } from 'react';
import { TouchableOpacity as Touchable } from 'react-native';

export type TouchableOpacityProps = ComponentProps<typeof Touchable>;

/** An area that dims while it is pressed. With `onPress` it is announced as a button. */
export const TouchableOpacity = (props: TouchableOpacityProps) => (
  <Touchable
    activeOpacity={0.5}
    accessibilityRole={props.onPress ? 'button' : undefined}
    {...props}
  />
);
