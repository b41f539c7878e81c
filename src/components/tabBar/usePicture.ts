import { useEffect, useReducer } from 'react';
import { fetchCached, SVGCacheService } from '@/services/design/SVGCacheService';

/** The SVG text of the first address that has a picture; after the first start it is there at once. */
export function usePicture(addresses: string[]) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const known = addresses.map((address) => SVGCacheService.getSvg(address));
  const isSettled = addresses.length === 0 || known[0] !== undefined;
  const list = addresses.join('\n');

  useEffect(() => {
    if (isSettled) return undefined;
    let isWanted = true;
    const load = async () => {
      for (const address of list.split('\n')) {
        await fetchCached(address).catch(() => undefined);
        if (!isWanted) return;
        if (SVGCacheService.getSvg(address)) {
          redraw();
          return;
        }
      }
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [list, isSettled]);

  return known.find(Boolean);
}
