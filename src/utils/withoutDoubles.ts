/** A list that has grown while it was read page by page names some of its entries twice. */
export function withoutDoubles<Entry extends { id: string | number }>(list: Entry[]) {
  const seen = new Set<Entry['id']>();
  return list.filter(({ id }) => !id || (!seen.has(id) && seen.add(id)));
}
