/** "600" and "600px" in points, "50%" as a share; nothing for what only a website can tell, such as "auto". */
export function sizeOf(written: unknown): number | `${number}%` | undefined {
  const [, size, unit] = /^\s*([\d.]+)(px|%)?\s*$/.exec(String(written)) ?? [];
  if (!Number(size)) return undefined;
  return unit === '%' ? `${Number(size)}%` : Number(size);
}

/** The first of them that is in points. */
export const pointsOf = (...written: unknown[]) =>
  written.map(sizeOf).find((size) => typeof size === 'number');
