import { isRecord } from '@/utils/records';

/** The value of a key in a record or, failing that, in the records within it, first found first. */
export function findValueByKey(record: unknown, key: string): unknown {
  if (!isRecord(record)) return undefined;
  if (Object.hasOwn(record, key)) return record[key];
  for (const inner of Object.values(record)) {
    const found = findValueByKey(inner, key);
    if (found !== undefined) return found;
  }
  return undefined;
}

/** The collection that a block shows, by its bare id or handle. */
export function findCollectionId(elements: unknown) {
  const id = findValueByKey(elements, 'collection_id');
  return typeof id === 'string' || typeof id === 'number' ? id : undefined;
}
