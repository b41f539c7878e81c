/** A lighter (above 1) or darker (below 1) tone of a colour. */
export const shade = (colour: string, by: number) => {
  const parts = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  const mixed = parts.map((part) => (by > 1 ? part + (255 - part) * (by - 1) : part * by));
  return `#${mixed.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`;
};

/** A body with light from the left. */
export const solid = (path: string, colour: string, light = 'light') =>
  `<path d="${path}" fill="${colour}"/><path d="${path}" fill="url(#${light})"/>`;

export const line = (path: string, colour: string, width = 4, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** A soft fold or crease. */
export const fold = (path: string, colour: string, width = 10) =>
  line(path, shade(colour, 0.72), width, 'opacity=".35" filter="url(#soft)"');

export const oval = (cx: number, cy: number, rx: number, ry: number, colour: string, more = '') =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${colour}" ${more}/>`;

/** The shadow that a standing thing throws on the table. */
export const ground = (cx: number, cy: number, rx: number, ry = 22) =>
  oval(cx + 14, cy, rx, ry, '#1d1a16', 'opacity=".34" filter="url(#blur)"') +
  oval(cx, cy - 2, rx * 0.9, ry * 0.5, '#1d1a16', 'opacity=".3" filter="url(#soft)"');

export const repeat = (times: number, draw: (index: number) => string) =>
  Array.from({ length: times }, (_, index) => draw(index)).join('');

/** A pattern that ends where the thing ends. Each outline in a picture needs a name of its own. */
export const within = (name: string, path: string, pattern: string) =>
  `<clipPath id="${name}"><path d="${path}"/></clipPath><g clip-path="url(#${name})">${pattern}</g>`;

/** Something drawn once and shown smaller, turned or moved. */
export const placed = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

export interface Shape {
  /** Lies on the ground and is seen from above, or stands on a table. */
  lies?: boolean;
  /** Hangs from the ceiling. */
  hangs?: boolean;
  /** Drawn into a square of 800 by 800. */
  draw: (colour: string) => string;
}
