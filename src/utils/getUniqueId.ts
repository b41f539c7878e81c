/** Nine random hexadecimal digits, with "prefix-" before them when a prefix is given. */
export function getUniqueId(prefix?: string): string {
  const id = Math.random().toString(16).slice(2).slice(-9).padStart(9, '0');
  return prefix ? `${prefix}-${id}` : id;
}
