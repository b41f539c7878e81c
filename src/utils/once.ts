import { useRef } from 'react';

/**
 * One wish, one act: who asks for something that is under way joins it and gets the same answer. A button
 * locks itself only with its next drawing, which an eager finger doesn't wait for. `wishOf` tells wishes
 * apart that may run side by side; without it there is one at a time.
 */
export function once<Args extends unknown[], Answer>(
  work: (...args: Args) => Promise<Answer>,
  wishOf: (...args: [...Args]) => unknown = () => undefined,
) {
  const underWay = new Map<string, Promise<Answer>>();
  return (...args: Args) => {
    const wish = String(JSON.stringify(wishOf(...args)));
    const current = underWay.get(wish) ?? work(...args).finally(() => void underWay.delete(wish));
    underWay.set(wish, current);
    return current;
  };
}

/** The same for what a screen does by itself, with all that follows the answer. */
export function useOnce<Args extends unknown[], Answer>(work: (...args: Args) => Promise<Answer>) {
  const underWay = useRef<Promise<Answer>>(undefined);
  return (...args: Args) =>
    (underWay.current ??= work(...args).finally(() => {
      underWay.current = undefined;
    }));
}
