import type { Metafields } from '@/services/products/types';
import { recordsOf } from '@/utils/records';

/** A product that is the same article in another color. */
export interface SwatchLink {
  handle: string;
  image: string;
  out_of_stock?: boolean;
}
interface SwatchGroup {
  group_id: string;
  option_name: string;
  swatches: SwatchLink[];
}

/** The groups that the swatch app left in a product's record; none when its text can't be read. */
export function swatchGroups(metafields: Metafields = []): SwatchGroup[] {
  const text = metafields.find((field) => field?.namespace === 'pl_swatches')?.value;
  try {
    return recordsOf<SwatchGroup>(JSON.parse(text || '[]')).map((group) => ({
      ...group,
      swatches: recordsOf<SwatchLink>(group.swatches).filter(({ handle }) => handle),
    }));
  } catch {
    return [];
  }
}
