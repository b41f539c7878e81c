import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '../TouchableOpacity';

interface PressAreaProps {
  /** Makes the area a button, for a field that only opens a picker. */
  onPress?: () => void;
  label?: string;
  children: ReactNode;
}

/** The free width of a text field. */
export const PressArea = ({ onPress, label, children }: PressAreaProps) =>
  onPress ? (
    <TouchableOpacity aria-label={label} onPress={onPress} style={[styles.area, styles.button]}>
      {/* the button says all of it; Android would stop at the field again */}
      <View importantForAccessibility="no-hide-descendants" style={styles.untouched}>
        {children}
      </View>
    </TouchableOpacity>
  ) : (
    <View style={styles.area}>{children}</View>
  );

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch' },
  // keeps the ring of the keyboard's focus off the text
  button: { marginHorizontal: -6, paddingHorizontal: 6 },
  untouched: { flex: 1, pointerEvents: 'none' },
});
