// A font fills by winding number: a hole must run the other way round than what surrounds it.

/** Corners of a polygon close enough to the contour to tell its side and its inside. */
function polygonOf({ start, segments }) {
  let from = start;
  const corners = [start];
  for (const points of segments) {
    const to = points.slice(-2);
    if (points.length > 2)
      corners.push([0, 1].map((axis) => (from[axis] + 2 * points[axis] + to[axis]) / 4));
    corners.push(to);
    from = to;
  }
  return corners;
}

const edges = (polygon) => polygon.map((corner, i) => [corner, polygon[(i + 1) % polygon.length]]);

const runsClockwise = (polygon) =>
  edges(polygon).reduce((area, [a, b]) => area + a[0] * b[1] - b[0] * a[1], 0) > 0;

function holds(polygon, [x, y]) {
  const crossed = edges(polygon).filter(
    ([a, b]) => a[1] > y !== b[1] > y && x < ((b[0] - a[0]) * (y - a[1])) / (b[1] - a[1]) + a[0],
  );
  return crossed.length % 2 === 1;
}

function reverse({ start, segments }) {
  const ends = [start, ...segments.map((points) => points.slice(-2))];
  const turned = segments.map((points, i) => {
    const [a, b, c, d] = points.slice(0, -2);
    const handles = d === undefined ? [a, b] : [c, d, a, b];
    return [...(points.length > 2 ? handles : []), ...ends[i]];
  });
  return { start: ends.at(-1), segments: turned.reverse() };
}

/** The same contours, with every hole turned against its surroundings. */
export function turnHoles(contours) {
  const polygons = contours.map(polygonOf);
  return contours.map((contour, i) => {
    const around = polygons.filter((other, j) => j !== i && holds(other, polygons[i][0]));
    const isHole = around.length % 2 === 1;
    return runsClockwise(polygons[i]) === isHole ? reverse(contour) : contour;
  });
}
