import { isObject } from './mergeDeep';

/** The value of a key in a record or, failing that, in the records within it, first found first. */
export function findValueByKey(record: unknown, key: string): unknown {
  if (!isObject(record)) return undefined;
  if (Object.hasOwn(record, key)) return record[key];
  for (const inner of Object.values(record)) {
    const found = findValueByKey(inner, key);
    if (found !== undefined) return found;
  }
  return undefined;
}
