const LONGEST = 20;
const startOf = (value: string) => value.slice(0, LONGEST);

/** What the buttons of an option's values say. A long value is cut, unless another one begins as it does. */
export function valueTitles(values: string[]) {
  const starts = new Set<string>();
  const shared = new Set<string>();
  for (const start of values.map(startOf)) (starts.has(start) ? shared : starts).add(start);
  return (value: string) =>
    value.length > LONGEST && !shared.has(startOf(value)) ? `${startOf(value)}...` : value;
}
