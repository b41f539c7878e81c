import { isNumber } from './isNumber';

const UNITS = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'k'],
  [1, ''],
] as const;

/** A count in few characters: 1500 becomes "2k", with one decimal place "1.5k". */
export function nFormatter(value: unknown, digits = 0): string {
  const number = isNumber(value) ? Number(value) : 0;
  const [size, suffix] = UNITS.find(([unit]) => number >= unit) ?? [];
  if (!size) return '0';
  return Number((number / size).toFixed(digits)) + suffix;
}
