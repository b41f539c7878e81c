const isClear = (color: string) => /^(#.{6}00|rgba\(.*,\s*0\))$/i.test(color);

/** Red, green and blue of "#0af", "#00aaff" or "rgb(0, 170, 255)"; none of a clear colour or a named one. */
export function channels(color: string): number[] {
  if (isClear(color)) return [];
  const hex = /^#([\da-f]{3,8})$/i.exec(color)?.[1];
  if (!hex) return (color.match(/[\d.]+/g) ?? []).slice(0, 3).map(Number);
  const digits = hex.length < 6 ? [...hex].map((digit) => digit + digit).join('') : hex;
  return [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
}

/** How bright a colour looks to the eye; nothing for no colour. */
export function lightOrDark(color?: string): 'light' | 'dark' | undefined {
  const [red, green, blue] = channels(color ?? '');
  if (red === undefined || green === undefined || blue === undefined) return undefined;
  return Math.hypot(Math.sqrt(0.299) * red, Math.sqrt(0.587) * green, Math.sqrt(0.114) * blue) >
    127.5
    ? 'light'
    : 'dark';
}
