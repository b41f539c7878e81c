import { Element, isDomElement, isDomText } from '@native-html/render';

// what a table may ask for; more would only freeze the app
const MOST_COLUMNS = 40;
const MOST_ROWS = 200;
// letters by which a column is wide
const NARROW = 5;
const WIDE = 24;

const elementsOf = (parent: Element) => parent.children.filter(isDomElement);
const rowsOf = (table: Element): Element[] =>
  elementsOf(table).flatMap((part) => (part.name === 'tr' ? [part] : rowsOf(part)));
const lengthOf = (parent: Element): number =>
  parent.children.reduce((sum, child) => {
    if (isDomText(child)) return sum + child.data.trim().length;
    return sum + (isDomElement(child) ? lengthOf(child) : 0);
  }, 0);
const spanOf = (cell: Element, name: 'colspan' | 'rowspan', most: number) =>
  Math.min(Math.max(Number.parseInt(cell.attribs[name] ?? '', 10) || 1, 1), most);

/**
 * Rows are drawn one by one, so no cell can reach down into the next row: there an empty one takes its
 * place. Every cell learns its share of the width, which follows the longest text of its column.
 */
export function arrangeTable(table: Element) {
  const reach = new Map<number, number>(); // column to the number of rows that are still taken in it
  const widths = new Map<number, number>();
  const widthOf = (column: number) => widths.get(column) ?? NARROW;

  const rows = rowsOf(table).map((row) => {
    const cells: { cell: Element; from: number; to: number }[] = [];
    const end = () => cells.at(-1)?.to ?? 0;
    const place = (cell: Element, columns = 1) =>
      cells.push({ cell, from: end(), to: end() + columns });
    const passTaken = () => {
      for (let taken = reach.get(end()); taken; taken = reach.get(end())) {
        reach.set(end(), taken - 1);
        place(new Element('td', {}));
      }
    };
    for (const cell of elementsOf(row)) {
      passTaken();
      const columns = spanOf(cell, 'colspan', MOST_COLUMNS);
      const from = end();
      place(cell, columns);
      for (let column = from; column < end(); column += 1)
        reach.set(column, spanOf(cell, 'rowspan', MOST_ROWS) - 1);
      if (columns === 1) widths.set(from, Math.max(widthOf(from), Math.min(lengthOf(cell), WIDE)));
    }
    passTaken();
    return { row, cells, end: end() };
  });

  // a cell may span more columns than there are ("colspan=100" for a whole row): those have no width
  const columns = 1 + Math.max(0, ...widths.keys());
  const widthUpTo = (end: number) => {
    let sum = 0;
    for (let column = 0; column < Math.min(end, columns); column += 1) sum += widthOf(column);
    return sum;
  };
  for (const { row, cells, end } of rows) {
    if (end < columns) cells.push({ cell: new Element('td', {}), from: end, to: columns });
    row.children = cells
      .filter(({ from }) => from < columns)
      .map(({ cell, from, to }) => {
        const share = (widthUpTo(to) - widthUpTo(from)) / widthUpTo(columns);
        cell.attribs['data-width'] = `${share * 100}%`;
        cell.parent = row;
        return cell;
      });
  }
  table.attribs['data-columns'] = String(columns);
}
