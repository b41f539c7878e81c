import { isRecord } from '@/utils/records';

/** Lays one design record over another: nested records merge, everything else is replaced whole. */
export function mergeDeep<First extends object, Second extends object>(
  first?: First,
  second?: Second,
): First & Second {
  const under: unknown = first === undefined ? {} : first;
  const merged: Record<string, unknown> = isRecord(under) ? { ...under } : {};
  if (isRecord(under) && isRecord(second)) {
    for (const [key, value] of Object.entries(second)) {
      merged[key] =
        isRecord(value) && key in under ? mergeDeep(under[key] as object, value) : value;
    }
  }
  return merged as First & Second;
}
