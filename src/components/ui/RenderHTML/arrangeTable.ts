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
/** As wide as a long text, and as narrow as a letter. */
const PICTURE = '. '.repeat(WIDE / 2);
const textOf = (parent: Element): string =>
  parent.children
    .map((child) => {
      if (isDomText(child)) return child.data;
      if (!isDomElement(child)) return '';
      return child.name === 'img' ? PICTURE : textOf(child);
    })
    .join('');
const spanOf = (cell: Element, name: 'colspan' | 'rowspan', most: number) =>
  Math.min(Math.max(Number.parseInt(cell.attribs[name] ?? '', 10) || 1, 1), most);

/** A line may break at a blank, behind a hyphen or slash, and between Chinese or Japanese letters. */
const WORD = /[\u2E80-\u9FFF]|[^\s/\u2E80-\u9FFF-]+[/-]?/g;
const longestWord = (text: string) =>
  Math.min(Math.max(0, ...(text.match(WORD) ?? []).map(({ length }) => length)), WIDE);

/** What a column asks for, in letters. */
export interface Column {
  /** Of its longest word. */
  least: number;
  /** Of its longest text. */
  wish: number;
}

/**
 * Rows are drawn one by one, so no cell can reach down into the next row: there an empty one takes its
 * place. The table learns what its columns need, and every cell which of them it stands in.
 */
export function arrangeTable(table: Element) {
  const reach = new Map<number, number>(); // column to the number of rows that are still taken in it
  const columns: Column[] = [];
  const widen = (place: number, text: string) => {
    const { least, wish } = columns[place] ?? { least: 0, wish: NARROW };
    columns[place] = {
      least: Math.max(least, longestWord(text)),
      wish: Math.max(wish, Math.min(text.trim().length, WIDE)),
    };
  };

  const rows = rowsOf(table).map((row) => {
    const cells: { cell: Element; from: number; to: number }[] = [];
    const end = () => cells.at(-1)?.to ?? 0;
    const place = (cell: Element, span = 1) => cells.push({ cell, from: end(), to: end() + span });
    const passTaken = () => {
      for (let taken = reach.get(end()); taken; taken = reach.get(end())) {
        reach.set(end(), taken - 1);
        place(new Element('td', {}));
      }
    };
    for (const cell of elementsOf(row)) {
      passTaken();
      const span = spanOf(cell, 'colspan', MOST_COLUMNS);
      const from = end();
      place(cell, span);
      for (let column = from; column < end(); column += 1)
        reach.set(column, spanOf(cell, 'rowspan', MOST_ROWS) - 1);
      if (span === 1) widen(from, textOf(cell));
    }
    passTaken();
    return { row, cells, end: end() };
  });

  // a cell may span more columns than there are ("colspan=100" for a whole row): those have no width
  const all = Array.from(columns, (column) => column ?? { least: 0, wish: NARROW });
  const count = Math.max(all.length, 1);
  for (const { row, cells, end } of rows) {
    if (end < count) cells.push({ cell: new Element('td', {}), from: end, to: count });
    row.children = cells
      .filter(({ from }) => from < count)
      .map(({ cell, from, to }) => {
        cell.attribs['data-columns'] = `${from} ${Math.min(to, count)}`;
        cell.parent = row;
        return cell;
      });
  }
  table.attribs['data-columns'] = JSON.stringify(
    all.length > 0 ? all : [{ least: 0, wish: NARROW }],
  );
}
