import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface GridProps {
  columns: number;
  gap: number;
  children: ReactNode[];
}

/** Columns of equal width; the last row is filled up with empty cells. */
export function Grid({ columns, gap, children }: GridProps) {
  const rows = Array.from({ length: Math.ceil(children.length / columns) }, (_, row) =>
    Array.from({ length: columns }, (_cell, column) => children[row * columns + column]),
  );
  return (
    <View style={[styles.grid, { gap }]}>
      {rows.map((row, index) => (
        <View key={index} style={[styles.row, { gap }]}>
          {Children.map(row, (cell) => (
            <View style={styles.cell}>{cell}</View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { width: '100%' },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
});
