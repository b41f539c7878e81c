/** A design's ratio: a number, or a text such as "16/9". */
export function fractionToFloat(value?: number | string | null): number | undefined {
  if (typeof value === 'number') return value;
  if (!value) return undefined;
  const [width = '', height = ''] = value.split('/');
  const ratio = Number.parseFloat(width) / Number.parseFloat(height);
  return Number.isFinite(ratio) ? ratio : undefined;
}

/** How a design wants a picture or video to fill its box. */
export const convertResizeMode = (mode?: string | null) =>
  mode === 'fill' ? 'stretch' : mode || 'cover';
