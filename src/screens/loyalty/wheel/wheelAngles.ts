// Degrees, clockwise from the top of the wheel. Items follow each other in this direction.

export const widthOf = (count: number) => 360 / count;
export const middleOf = (place: number, count: number) => (place + 0.5) * widthOf(count);

/** Whole turns before the last one. */
const TURNS = 3;
/** The farthest that a middle rests from the pointer: clearly within its segment, and still to be read. */
const PART = 0.35;
const MOST = 25;

interface Turn {
  place: number;
  count: number;
  /** The angle at which the wheel stands. */
  from: number;
  /** From -1 to 1: where in the segment the pointer comes to rest. */
  chance: number;
}

/** The angle to turn on to, so that an item rests under the pointer at the top. */
export function restAngle({ place, count, from, chance }: Turn) {
  const aside = chance * Math.min(MOST, PART * widthOf(count));
  const way = (((aside - middleOf(place, count) - from) % 360) + 360) % 360;
  return from + TURNS * 360 + way;
}
