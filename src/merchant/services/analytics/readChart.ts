import { recordOf, recordsOf, textOf } from '@/utils/records';

/** One figure of a chart for a day, a month or a kind. */
export interface Point {
  key: string;
  value: number;
}

/** What a chart draws and its table tells: a row for each label, a column for each series. */
export interface ChartData {
  labels: string[];
  series: Series[];
}
export interface Series {
  /** A text or its key; a chart with one series needs none. */
  name: string;
  color: string;
  values: number[];
}

/** Servers send numbers as texts too, and nothing for 0. */
export const numberOf = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
};

export const pointsOf = (list: unknown, field = 'value'): Point[] =>
  recordsOf<Record<string, unknown>>(list).map((point) => ({
    key: textOf(point.key),
    value: numberOf(point[field]),
  }));

/** The points of one name. They come as a record of lists, or as a list of records with name and data. */
export const pointsNamed = (name: string, payload: unknown): Point[] => {
  const named = recordsOf<{ name?: unknown; data?: unknown }>(payload);
  const found = named.find((each) => textOf(each.name).toLowerCase() === name);
  return pointsOf(found ? found.data : recordOf(payload)?.[name]);
};

/** Puts lines over the same labels: a day that one of them lacks counts as 0 there. */
export function joinLines(lines: (Omit<Series, 'values'> & { points: Point[] })[]): ChartData {
  const longestFirst = [...lines].sort((one, other) => other.points.length - one.points.length);
  const labels = [...new Set(longestFirst.flatMap(({ points }) => points.map(({ key }) => key)))];
  const series = lines.map(({ points, ...line }) => {
    const values = new Map(points.map(({ key, value }) => [key, value]));
    return { ...line, values: labels.map((label) => values.get(label) ?? 0) };
  });
  return { labels, series };
}
