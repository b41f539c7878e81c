import { useContentWidth, type CustomBlockRenderer } from '@native-html/render';
import { createContext, use, useMemo, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { Column } from './arrangeTable';

/** Points that a letter takes in a cell, capitals and bold ones counted in. */
const LETTER = 7.5;
/** What stands around a cell's text. */
const AROUND = 14;
/** At the left of the first column. */
const LINE = 1;

/** Every column has room for its longest word; what is left is shared out by the length of the texts. */
function widthsOf(columns: Column[], available: number, fontScale: number) {
  const least = columns.map((column) => column.least * LETTER * fontScale + AROUND);
  const left = available - least.reduce((sum, width) => sum + width, 0);
  const wishes = columns.reduce((sum, { wish }) => sum + wish, 0);
  return least.map(
    (width, place) => width + (Math.max(left, 0) * (columns[place]?.wish ?? 0)) / wishes,
  );
}
const sumOf = (widths: number[]) => widths.reduce((sum, width) => sum + width, 0);

const ColumnWidths = createContext<number[]>([]);

/** As wide as the place it stands in, whatever a website wanted; with more to show it moves sideways. */
export const Table: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { fontScale } = useWindowDimensions();
  const [available, setAvailable] = useState(useContentWidth());
  const columns = props.tnode.attributes['data-columns'];
  const widths = useMemo(
    () => widthsOf(JSON.parse(columns ?? '[]') as Column[], available - LINE, fontScale),
    [columns, available, fontScale],
  );
  const width = sumOf(widths) + LINE;
  const table = <TDefaultRenderer {...props} style={[props.style, { width }] as never} />;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setAvailable(layout.width)}
    >
      <ColumnWidths value={widths}>
        {width > available + 1 ? <ScrollView horizontal>{table}</ScrollView> : table}
      </ColumnWidths>
    </View>
  );
};

export const Cell: CustomBlockRenderer = ({ TDefaultRenderer, style, ...props }) => {
  const [from, to] = (props.tnode.attributes['data-columns'] ?? '').split(' ').map(Number);
  // one that stands outside of a table has no width of its own
  const flexBasis = sumOf(use(ColumnWidths).slice(from, to)) || 'auto';
  return (
    <TDefaultRenderer
      {...props}
      style={[style, { flexBasis, flexGrow: 0, flexShrink: 0 }] as never}
    />
  );
};
