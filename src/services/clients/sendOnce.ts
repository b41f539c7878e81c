import { isAxiosError } from 'axios';
import { once } from '@/utils/once';
import { FailedRead } from './answer';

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

/** The same for a client that never fails a call: a refusal is then thrown as whatever the server has said. */
export const isRefusedRead = (error: unknown) =>
  !(error instanceof FailedRead) || isRefusedRequest(error.answer);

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
  /** What is known from before the act. The wish itself may hold secrets, and comes again with the next try. */
  const doubts = new Map<string, Before>();

  const act = async (wish: Wish) => {
    const name = String(JSON.stringify(wishOf(wish)));
    const earlier = doubts.has(name) ? await find(wish, doubts.get(name)!) : undefined;
    doubts.delete(name);
    if (earlier !== undefined) return earlier;

    const known = await before(wish);
    try {
      return await send(wish, known);
    } catch (error) {
      if (isRefusal(error)) throw error;
      doubts.set(name, known);
      const result = await find(wish, known).catch(() => undefined);
      if (result === undefined) throw error;
      doubts.delete(name);
      return result;
    }
  };
  return once(act, wishOf);
}
