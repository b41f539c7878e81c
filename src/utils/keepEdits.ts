import { hashKey } from '@tanstack/react-query';
import { recordOf, recordsOf } from './records';

/** Whether two values are the same as JSON; the order in which members were set does not count. */
export const isSameValue = (one: unknown, other: unknown) => hashKey([one]) === hashKey([other]);

interface Edited<T> {
  draft: T;
  /** What the draft was made from. Without it there are no edits. */
  base?: T;
}

type Entry = Record<string, unknown>;
const entriesOf = (value: unknown) => {
  const entries = recordsOf<Entry>(value);
  const areNamed = Array.isArray(value) && entries.every(({ id }) => id !== undefined);
  return areNamed && entries.length === value.length ? entries : undefined;
};
const saysTheSame = (one: Entry, other: Entry) =>
  isSameValue({ ...one, id: 0 }, { ...other, id: 0 });
const isSameEntry = (one: Entry, other: Entry) => one.id === other.id || saysTheSame(one, other);

/** An id may go by what an entry says. Once that was edited and saved, another entry can have the old one's id. */
const findEntry = (entries: Entry[], wanted: Entry) =>
  entries.find((each) => isSameValue(each, wanted)) ??
  entries.find((each) => saysTheSame(each, wanted)) ??
  entries.find(({ id }) => id === wanted.id);

/** What others have added stays, each entry after the one that it stood behind; what they have taken out goes. */
function mergeEntries(read: Entry[], edited: Entry[], before: Entry[]) {
  const result = edited.flatMap((entry) => {
    const old = before.find(({ id }) => id === entry.id);
    const now = old && findEntry(read, old);
    if (now) return [merge(now, entry, old) as Entry];
    return old && isSameValue(old, entry) ? [] : [entry];
  });
  for (const [at, entry] of read.entries()) {
    if ([...before, ...edited].some((each) => isSameEntry(each, entry))) continue;
    const last = read[at - 1];
    result.splice(result.findIndex((each) => last && isSameEntry(each, last)) + 1, 0, entry);
  }
  return result;
}

function merge(saved: unknown, draft: unknown, base: unknown): unknown {
  const lists = [saved, draft, base].map(entriesOf);
  if (lists.every((list) => list !== undefined))
    return mergeEntries(...(lists as [Entry[], Entry[], Entry[]]));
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
 * down to lists. Those whose entries have an `id` are merged entry by entry, others count as a whole.
 */
export const keepEdits = <T extends object>(saved: T, { draft, base }: Edited<T>): T =>
  base ? (merge(saved, draft, base) as T) : saved;
