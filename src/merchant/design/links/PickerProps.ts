import type { StyleProp, ViewStyle } from 'react-native';

/** What every picker of a link's value takes. */
export interface PickerProps {
  value?: string;
  /** Shows the value only. */
  disable?: boolean;
  /** Of the list or the field. */
  style?: StyleProp<ViewStyle>;
  error?: string;
  onChangeValue: (value: string) => void;
  /** Hears that the shop no longer has what the value names. */
  onGone?: () => void;
}
