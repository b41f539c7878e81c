/** True when version a is the same as or newer than version b; parts are compared as numbers. */
export function compareVersionLatest(a: string, b: string | undefined): boolean {
  if (!b) return true;
  const parts = (version: string) =>
    version.split('.').map((part) => Number.parseInt(part, 10) || 0);
  const [left, right] = [parts(a), parts(b)];
  for (let i = 0; i < Math.max(left.length, right.length); i += 1) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}
