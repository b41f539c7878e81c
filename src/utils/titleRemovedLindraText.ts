/** Takes away the markers that translation apps leave in a shop's texts: <ld>, <jx> and <tc>. */
export const titleRemovedLindraText = (text?: string | null): string =>
  (text ?? '').replace(/<\/?(ld|jx|tc)>/g, '');
