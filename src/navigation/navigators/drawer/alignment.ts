import type { DesignSettings } from '@/stores/branding';

const places = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
type Align = keyof typeof places;

/** A design's "left", "center" or "right" as a place in a row. */
export const alignmentOf = (align: unknown, usual: Align) =>
  places[align as Align] ?? places[usual];

/** Where the titles of the menu's entries stand in their rows. */
export const contentAlign = ({ content_align, drawer_type }: DesignSettings): unknown =>
  drawer_type === 'ascend' ? 'center' : content_align;
