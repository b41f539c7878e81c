import { hashKey } from '@tanstack/react-query';

/** Whether two values are the same as JSON; the order in which members were set does not count. */
export const isSameValue = (one: unknown, other: unknown) => hashKey([one]) === hashKey([other]);

interface Edited<T> {
  draft: T;
  /** What the draft was made from. Without it there are no edits. */
  base?: T;
}

/** A newly read record, with those members of the draft laid over it that were edited since the last reading. */
export function keepEdits<T extends object>(saved: T, { draft, base }: Edited<T>): T {
  if (!base) return saved;
  const result = { ...saved };
  for (const name of Object.keys({ ...base, ...draft }) as (keyof T)[]) {
    if (isSameValue(draft[name], base[name])) continue;
    if (name in draft) result[name] = draft[name];
    else delete result[name];
  }
  return result;
}
