import { isAxiosError } from 'axios';
import { once } from '@/utils/once';

interface Act<Wish, Before, Result> {
  /** What makes two tries one wish: who wants what. */
  wishOf: (wish: Wish) => unknown;
  /** What shows later whether the act has counted, as it is before: a balance, a list. */
  before: (wish: Wish) => Before | Promise<Before>;
  send: (wish: Wish, before: Before) => Promise<Result>;
  /** What came of an act without a clear answer; nothing when it did not count. Fails when nobody can tell. */
  find: (wish: Wish, before: Before) => Promise<Result | undefined>;
  /** Whether the server understood and said no. */
  isRefusal?: (error: unknown) => boolean;
}

/** A clear no. After any other failure the act may have counted all the same. */
export const isRefusedRequest = (error: unknown) =>
  isAxiosError(error) && Number(error.response?.status ?? 500) < 500;

/**
 * For what must not happen twice. Presses while it is under way join it. When an answer gets lost, it is looked
 * up whether the act has counted, at once and again before the next try at the same thing.
 */
export function sendOnce<Wish, Before, Result>({
  wishOf,
  before,
  send,
  find,
  isRefusal = isRefusedRequest,
}: Act<Wish, Before, Result>) {
  const doubts = new Map<string, { wish: Wish; known: Before }>();

  const act = async (wish: Wish) => {
    const name = String(JSON.stringify(wishOf(wish)));
    const doubt = doubts.get(name);
    const earlier = doubt && (await find(doubt.wish, doubt.known));
    doubts.delete(name);
    if (earlier !== undefined) return earlier;

    const known = await before(wish);
    try {
      return await send(wish, known);
    } catch (error) {
      if (isRefusal(error)) throw error;
      doubts.set(name, { wish, known });
      const result = await find(wish, known).catch(() => undefined);
      if (result === undefined) throw error;
      doubts.delete(name);
      return result;
    }
  };
  return once(act, wishOf);
}
