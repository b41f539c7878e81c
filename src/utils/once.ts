import { useState } from 'react';

type Wishes = Map<string, Promise<unknown>>;
type Work<Args extends unknown[], Answer> = (...args: Args) => Promise<Answer>;
type WishOf<Args extends unknown[]> = (...args: [...Args]) => unknown;

function joining<Args extends unknown[], Answer>(
  underWay: Wishes,
  work: Work<Args, Answer>,
  wishOf?: WishOf<Args>,
): Work<Args, Answer> {
  return (...given) => {
    const args = wishOf ? given : ([] as unknown[] as Args); // a press hands over its event, which is no argument
    const wish = String(JSON.stringify(wishOf?.(...args)));
    const current =
      (underWay.get(wish) as Promise<Answer> | undefined) ??
      work(...args).finally(() => void underWay.delete(wish));
    underWay.set(wish, current);
    return current;
  };
}

/**
 * One wish, one act: who asks for something that is under way joins it and gets the same answer. A button
 * locks itself only with its next drawing, which an eager finger doesn't wait for. Work that takes arguments needs
 * `wishOf`, which tells its wishes apart: those run side by side, and nobody gets what somebody else has asked for.
 */
export function once<Answer>(work: () => Promise<Answer>): () => Promise<Answer>;
export function once<Args extends unknown[], Answer>(
  work: Work<Args, Answer>,
  wishOf: WishOf<Args>,
): Work<Args, Answer>;
export function once<Args extends unknown[], Answer>(
  work: Work<Args, Answer>,
  wishOf?: WishOf<Args>,
) {
  return joining(new Map(), work, wishOf);
}

/** The same for what a screen does by itself, with all that follows the answer. */
export function useOnce<Answer>(work: () => Promise<Answer>): () => Promise<Answer>;
export function useOnce<Args extends unknown[], Answer>(
  work: Work<Args, Answer>,
  wishOf: WishOf<Args>,
): Work<Args, Answer>;
export function useOnce<Args extends unknown[], Answer>(
  work: Work<Args, Answer>,
  wishOf?: WishOf<Args>,
) {
  const [underWay] = useState<Wishes>(() => new Map());
  return joining(underWay, work, wishOf);
}
