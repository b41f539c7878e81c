import type { SizeCell } from './types';

type UnitSystem = 'Metric' | 'Imperial';

interface Unit {
  system: UnitSystem;
  /** How the switch calls it. */
  label: string;
  /** What stands after a number. */
  mark: string;
  /** The unit of the other system, and how many of it make one of this. */
  other: string;
  factor: number;
}
const units: Record<string, Unit> = {
  cm: { system: 'Metric', label: 'cm', mark: 'cm', other: 'in', factor: 0.3937 },
  in: { system: 'Imperial', label: 'inches', mark: '"', other: 'cm', factor: 2.54 },
  kg: { system: 'Metric', label: 'kg', mark: 'kg', other: 'lb', factor: 2.20462 },
  lb: { system: 'Imperial', label: 'lbs', mark: 'lb', other: 'kg', factor: 0.453592 },
};
const unitOf = (name: string) => (Object.hasOwn(units, name) ? units[name] : undefined);
const opposite = (system: UnitSystem): UnitSystem => (system === 'Metric' ? 'Imperial' : 'Metric');

/** Which systems a table can be shown in, the first one at the start, and what the switch calls them. */
export function unitSwitch(rows: SizeCell[][], country?: { isImperial: boolean }) {
  const found = [...new Set(rows[1]?.map(({ unitType }) => unitType))];
  const preferred = country && (country.isImperial ? 'Imperial' : 'Metric');
  const name = (system: UnitSystem, label = system as string) => ({ system, label });

  // Text and two units: sizes and weights, say. No one unit can name them.
  if (found.length > 2) {
    const first = preferred ?? 'Metric';
    return [name(first), name(opposite(first))] as const;
  }
  // The first is that of the names of the sizes.
  const unit = unitOf(found[1] ?? '');
  if (!unit) return [name('Metric', ''), name('Imperial', '')] as const;
  const other = units[unit.other] as Unit;
  const [first, second] = preferred && preferred !== unit.system ? [other, unit] : [unit, other];
  return [name(first.system, first.label), name(second.system, second.label)] as const;
}

/** "80-90" in centimetres as "31.5" - 35.4" ": a number, a range or dimensions in one of the two systems. */
export function showMeasurement(
  { value, unitType }: SizeCell,
  { system, maxNumDecimals }: { system: UnitSystem; maxNumDecimals: number },
) {
  const unit = unitOf(unitType);
  if (unitType === 'string' || value.trim() === '') return value;
  const isConverted = unit !== undefined && unit.system !== system;
  const mark = (isConverted ? units[unit.other]?.mark : unit?.mark) ?? unitType;
  const parts = value.split(/([-x])/);
  const numbers = parts.filter((_part, place) => place % 2 === 0).map(Number);
  if (numbers.some(Number.isNaN)) return value; // "one size"

  const write = (number: number) => {
    const amount = isConverted ? number * unit.factor : number;
    if (maxNumDecimals >= 0) return amount.toFixed(Math.min(maxNumDecimals, 20));
    return String(Number(amount.toPrecision(12))); // what the computer adds behind that is noise
  };
  return parts
    .map((part, place) => (place % 2 === 0 ? `${write(Number(part))}${mark} ` : `${part} `))
    .join('');
}
