type PlainRecord = Record<string, unknown>;

/** A plain record: neither nothing nor a list. */
export const isObject = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays one design record over another: nested records merge, everything else is replaced whole. */
export function mergeDeep<First extends object, Second extends object>(
  first?: First,
  second?: Second,
): First & Second {
  const under: unknown = first === undefined ? {} : first;
  const merged: PlainRecord = isObject(under) ? { ...under } : {};
  if (isObject(under) && isObject(second)) {
    for (const [key, value] of Object.entries(second)) {
      merged[key] =
        isObject(value) && key in under ? mergeDeep(under[key] as object, value) : value;
    }
  }
  return merged as First & Second;
}
