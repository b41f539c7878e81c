/** Turns a six-digit hexadecimal colour into rgba(...); any other colour text comes back as it is. */
export function hexToRgba(colour: string, alpha?: number): string;
export function hexToRgba(colour?: string, alpha?: number): string | undefined;
export function hexToRgba(colour?: string, alpha = 1) {
  if (!colour) return undefined;
  const [, ...parts] = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(colour) ?? [];
  if (parts.length === 0) return colour;
  return `rgba(${parts.map((part) => Number.parseInt(part, 16)).join(',')},${alpha})`;
}
