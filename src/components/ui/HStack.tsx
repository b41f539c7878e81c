import { StyleSheet, View, type ViewProps } from 'react-native';

interface HStackProps extends ViewProps {
  gap?: number;
}

/** A row with its items centred across it. */
export const HStack = ({ gap = 4, style, ...props }: HStackProps) => (
  <View {...props} style={[styles.row, { gap }, style]} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
