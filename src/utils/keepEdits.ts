import { hashKey } from '@tanstack/react-query';
import { recordOf } from './records';

/** Whether two values are the same as JSON; the order in which members were set does not count. */
export const isSameValue = (one: unknown, other: unknown) => hashKey([one]) === hashKey([other]);

interface Edited<T> {
  draft: T;
  /** What the draft was made from. Without it there are no edits. */
  base?: T;
}

function merge(saved: unknown, draft: unknown, base: unknown): unknown {
  const [read, edited, before] = [saved, draft, base].map((value) => recordOf(value));
  if (!read || !edited || !before) return draft;
  const result = { ...read };
  for (const name of Object.keys({ ...before, ...edited })) {
    if (isSameValue(edited[name], before[name])) continue;
    if (name in edited) result[name] = merge(read[name], edited[name], before[name]);
    else delete result[name];
  }
  return result;
}

/**
 * A newly read record, with what was edited in the draft since the last reading laid over it: member by member,
 * down to lists, which count as a whole.
 */
export const keepEdits = <T extends object>(saved: T, { draft, base }: Edited<T>): T =>
  base ? (merge(saved, draft, base) as T) : saved;
