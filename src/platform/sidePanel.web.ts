import { useLayer } from './layer';
import type { useSidePanel as phone } from './sidePanel';

/** In a browser it is a layer like any other: Escape closes it, and Tab stays inside. */
export const useSidePanel: typeof phone = (side) => ({
  panel: useLayer(side),
  behind: { importantForAccessibility: 'auto' },
});
