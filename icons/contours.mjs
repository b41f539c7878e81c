// A path as its closed lines: where each starts, and the points of its segments.
import svgpath from 'svgpath';

const commands = { 2: 'L', 4: 'Q', 6: 'C' };

export function readContours(d) {
  const contours = [];
  svgpath(d)
    .abs()
    .unshort()
    .iterate(([command, ...points], _index, x, y) => {
      if (command === 'M') contours.push({ start: points, segments: [] });
      else if (command === 'H') contours.at(-1).segments.push([points[0], y]);
      else if (command === 'V') contours.at(-1).segments.push([x, points[0]]);
      else if (command !== 'Z') contours.at(-1).segments.push(points);
    });
  return contours.filter(({ segments }) => segments.length > 1);
}

export const writeContours = (contours) =>
  contours
    .map(({ start, segments }) => {
      const drawn = segments.map((points) => commands[points.length] + points.join(' '));
      return `M${start.join(' ')}${drawn.join('')}Z`;
    })
    .join('');
