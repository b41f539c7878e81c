/** Adds values to an address, in place of those that it has under the same names. */
export function addQuery(address: string, values: Record<string, string | undefined>) {
  const [, base = '', query = '', hash = ''] =
    /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(address) ?? [];
  const added = Object.entries(values).flatMap(([name, value]) =>
    value ? [[encodeURIComponent(name), encodeURIComponent(value)] as const] : [],
  );
  const kept = query
    .split('&')
    .filter((pair) => pair && !added.some(([name]) => pair.split('=')[0] === name));
  const pairs = [...kept, ...added.map((pair) => pair.join('='))];
  return `${base}${pairs.length > 0 ? `?${pairs.join('&')}` : ''}${hash}`;
}
