// Outlines come out of the geometry kit in hundreds of tiny curves. Here a few long ones take their place.

const minus = (a, b) => [a[0] - b[0], a[1] - b[1]];
const dot = (a, b) => a[0] * b[0] + a[1] * b[1];
const length = (a) => Math.hypot(a[0], a[1]);
const along = (a, direction, distance) => [
  a[0] + direction[0] * distance,
  a[1] + direction[1] * distance,
];
const unit = (a) => [a[0] / (length(a) || 1), a[1] / (length(a) || 1)];

const weights = (t) => [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3];
const pointAt = (curve, t) =>
  [0, 1].map((axis) => weights(t).reduce((sum, weight, i) => sum + weight * curve[i][axis], 0));

/** The cubic from the first to the last point, with these directions at its ends, that lies nearest to all. */
function nearestCubic(points, times, leaving, arriving) {
  const [first, last] = [points[0], points.at(-1)];
  let [aa, ab, bb, ax, bx] = [0, 0, 0, 0, 0];
  points.forEach((point, i) => {
    const [w0, w1, w2, w3] = weights(times[i]);
    const a = along([0, 0], leaving, w1);
    const b = along([0, 0], arriving, w2);
    const rest = [0, 1].map(
      (axis) => point[axis] - first[axis] * (w0 + w1) - last[axis] * (w2 + w3),
    );
    aa += dot(a, a);
    ab += dot(a, b);
    bb += dot(b, b);
    ax += dot(a, rest);
    bx += dot(b, rest);
  });
  const determinant = aa * bb - ab * ab;
  const third = length(minus(last, first)) / 3;
  const [out, back] =
    Math.abs(determinant) > 1e-9
      ? [(ax * bb - bx * ab) / determinant, (aa * bx - ab * ax) / determinant]
      : [third, third];
  if (out <= 0 || back <= 0) return undefined;
  return [first, along(first, leaving, out), along(last, arriving, back), last];
}

/** One cubic for a run of points, or nothing when it would leave them by more than the tolerance. */
function fit(points, leaving, arriving, tolerance) {
  const distances = [0];
  for (let i = 1; i < points.length; i += 1)
    distances.push(distances[i - 1] + length(minus(points[i], points[i - 1])));
  let times = distances.map((distance) => distance / distances.at(-1));

  for (let round = 0; round < 6; round += 1) {
    const curve = nearestCubic(points, times, leaving, arriving);
    if (!curve) return undefined;
    const error = Math.max(
      ...points.map((point, i) => length(minus(point, pointAt(curve, times[i])))),
    );
    if (error <= tolerance) return curve;
    times = times.map((time, i) => {
      const step = 1e-3;
      const here = pointAt(curve, time);
      const slope = along([0, 0], minus(pointAt(curve, time + step), here), 1 / step);
      return Math.min(
        1,
        Math.max(0, time + dot(minus(points[i], here), slope) / dot(slope, slope)),
      );
    });
  }
  return undefined;
}

/** Each segment with its start, its middle and the directions at its ends. */
function describe({ start, segments }) {
  let from = start;
  return segments
    .map((points) => {
      const to = points.slice(-2);
      const handle = points.length > 2 ? points.slice(0, 2) : undefined;
      const middle = handle && [0, 1].map((axis) => (from[axis] + 2 * handle[axis] + to[axis]) / 4);
      const piece = { from, to, middle, points };
      piece.leaving = unit(minus(handle ?? to, from));
      piece.arriving = unit(minus(to, handle ?? from));
      from = to;
      return piece;
    })
    .filter(({ from: a, to: b }) => length(minus(a, b)) > 1e-6);
}

const isSmooth = (a, b) => Boolean(a.middle && b.middle) && dot(a.arriving, b.leaving) > 0.97;

/** The same contours with as few curves as stay within the tolerance. */
export const joinCurves = (contours, tolerance) =>
  contours.map((contour) => {
    const pieces = describe(contour);
    const segments = [];
    for (let i = 0; i < pieces.length;) {
      const first = pieces[i];
      let joined = first.points;
      const points = [first.from, first.middle, first.to];
      let next = i + 1;
      for (let j = next; j < pieces.length && isSmooth(pieces[j - 1], pieces[j]); j += 1) {
        points.push(pieces[j].middle, pieces[j].to);
        const back = along([0, 0], pieces[j].arriving, -1);
        const curve = fit(points, first.leaving, back, tolerance);
        if (!curve) break;
        joined = curve.slice(1).flat();
        next = j + 1;
      }
      segments.push(joined);
      i = next;
    }
    return { start: contour.start, segments };
  });
