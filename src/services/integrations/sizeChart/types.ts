export interface SizeCell {
  value: string;
  /** "cm", "in", "kg" or "lb"; every other one marks plain text. */
  unitType: string;
}

/** A piece of a chart, in the order of the merchant's layout. */
export type SizeChartItem =
  | { kind: 'html'; html: string }
  | { kind: 'image'; url: string }
  | { kind: 'line' }
  /** The first row is the header. */
  | { kind: 'table'; rows: SizeCell[][] }
  | { kind: 'tabs'; tabs: { title: string; images: string[] }[] };

export interface SizeChart {
  items: SizeChartItem[];
  /** Digits after the point of a measurement; a negative number leaves them as they are. */
  maxNumDecimals: number;
  /** Whether measurements are first shown in the units of the shopper's country. */
  autoSelectUnitFromCountry: boolean;
}
