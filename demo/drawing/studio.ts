/*
 * Shapes become finished pictures here: a scene paints its background, adds the shapes and hands
 * the string to drawing, which wraps it in an SVG root with the shared gradients and filters.
 * Shapes refer to these by id, so an id in tools can't be renamed without changing them too. The
 * order of the strings is the order of painting, and it decides what sunlight, boards or darkness
 * cover. Scenes with several things take them as Placed and work out the height themselves. The
 * ids are fixed, so two of these pictures set inline in one page would share them.
 */
import { line, oval, placed, repeat, shade, type Shape } from './pen';

/**
 * Offsets run from 0 to 1, and a stop is opaque unless an opacity is given.
 */
const stop = (offset: number, colour: string, opacity = 1) =>
  `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;

/**
 * The filter area is widened by 60% on each side, because the usual margin of 10% would cut a wide
 * blur off at a straight edge.
 */
const blur = (id: string, deviation: number) =>
  `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`;

/** Light and shadow that all shapes are drawn with. */
const tools = `
  <linearGradient id="light">${stop(0, '#fff', 0.24)}${stop(0.4, '#fff', 0)}${stop(0.62, '#000', 0)}${stop(1, '#000', 0.2)}</linearGradient>
  <radialGradient id="round" cx=".34" cy=".3" r=".8">${stop(0, '#fff', 0.42)}${stop(0.4, '#fff', 0.04)}${stop(1, '#000', 0.34)}</radialGradient>
  <linearGradient id="shade" x2="0" y2="1">${stop(0, '#d9b270', 0.35)}${stop(0.6, '#fff3cf', 0.8)}${stop(1, '#eac684', 0.5)}</linearGradient>
  ${blur('blur', 20)}${blur('soft', 6)}${blur('glow', 60)}${blur('haze', 9)}
  <filter id="cast" x="-20%" y="-20%" width="140%" height="140%"><feDropShadow dx="14" dy="20" stdDeviation="16" flood-color="#1d1a16" flood-opacity=".34"/></filter>`;

/**
 * The view defaults to the whole picture. A smaller one enlarges: the close-up shows 360 units
 * across 800 pixels, about 2.2 times the size.
 */
const drawing = (inside: string, width = 800, height = 800, view = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}" width="${width}" height="${height}"><defs>${tools}</defs>${inside}</svg>`;

/** A sheet of paper that runs from the wall to the table without an edge. */
const backdrop = (tone: string, width = 800, height = 800) =>
  `<radialGradient id="wall" cx=".42" cy=".36" r=".85">${stop(0, shade(tone, 1.45))}${stop(1, shade(tone, 0.92))}</radialGradient>
  <linearGradient id="table" x2="0" y2="1">${stop(0, '#fff', 0)}${stop(0.72, '#fff', 0)}${stop(0.86, '#fff', 0.2)}${stop(1, '#fff', 0.05)}</linearGradient>
  <rect width="${width}" height="${height}" fill="url(#wall)"/><rect width="${width}" height="${height}" fill="url(#table)"/>`;

/**
 * Lying shapes get the cast shadow around their whole markup, so it follows their joint outline
 * and not each piece. Others are passed on unchanged, as they draw their own ground.
 */
const put = ({ draw, lies }: Shape, colour: string) =>
  lies ? `<g filter="url(#cast)">${draw(colour)}</g>` : draw(colour);

/** The product alone. */
export const front = (shape: Shape, colour: string, tone: string) =>
  drawing(backdrop(tone) + put(shape, colour));

/** The same from close up. */
export const detail = (shape: Shape, colour: string, tone: string) =>
  drawing(backdrop(tone) + put(shape, colour), 800, 800, '230 230 360 360');

/** Sun that falls through a window, with the shadow of a twig in it. */
const sunlight = (width: number, height: number) => {
  // A pane is a slanted four-sided figure: its upper edge rises by 50 over 170, and its sides lean
  // 70 to the right over 210.
  const pane = (x: number, y: number) =>
    `<path d="M${x} ${y} l170 -50 l70 210 l-170 50 z" fill="#fff6dd" opacity=".5"/>`;
  // Two rows of three panes follow the same slant: each step right goes 196 across and 56 up, each
  // row 84 across and 236 down. The last pane thus starts at 536, 254.
  const panes = [0, 1].flatMap((row) =>
    [0, 1, 2].map((at) => pane(60 + at * 196 + row * 84, 130 + row * 236 - at * 56)),
  );
  const twig =
    line('M0 0 Q120 90 170 260', '#4a4033', 7) +
    repeat(7, (index) =>
      oval(
        30 + index * 21,
        14 + index * 34,
        15,
        38,
        '#4a4033',
        `transform="rotate(${index % 2 ? 70 : -10} ${30 + index * 21} ${14 + index * 34})"`,
      ),
    );
  // The pattern is made for 800 by 800 and stretched to the picture, so at 1600 by 800 it becomes
  // twice as wide but no taller. The opacity sits on the twig's group, so that overlapping leaves
  // don't darken each other.
  return `<g filter="url(#haze)" transform="scale(${width / 800} ${height / 800})">${panes.join('')}<g opacity=".16">${placed(twig, 520, 70, 1.1, 20)}</g></g>`;
};

/**
 * The wood fills everything from y down to the bottom edge. The grain lines keep fixed distances
 * of about 30 pixels, whatever the size of the picture.
 */
const boards = (y: number, width: number, height: number) =>
  `<linearGradient id="oak" x2="0" y2="1">${stop(0, '#d7ac78')}${stop(1, '#b98a56')}</linearGradient>
  <rect y="${y}" width="${width}" height="${height - y}" fill="url(#oak)"/>` +
  repeat(5, (index) =>
    line(
      `M0 ${y + 16 + index * 30} Q${width / 2} ${y + 8 + index * 34} ${width} ${y + 18 + index * 30}`,
      '#a67845',
      2,
      'opacity=".45"',
    ),
  ) +
  line(`M0 ${y} H${width}`, '#e9c795', 5);

export interface Placed {
  shape: Shape;
  colour: string;
  /**
   * The left edge of the shape's square, not its middle: to centre a shape on 500 at scale 0.5,
   * use 500 - 400 × 0.5 = 300.
   */
  x: number;
  /**
   * Factor on the square of 800, so 0.5 makes it 400 pixels wide.
   */
  scale: number;
}

/** How far down a standing shape reaches in its own square. */
const foot = 672;

/**
 * The square is moved up by the scaled foot, so that things of different sizes stand on the same
 * line: with y 680 and scale 0.5 it starts at 680 - 336 = 344. A hanging shape starts at 0, so
 * that its cord meets the top of the picture.
 */
const onTable =
  (y: number) =>
  ({ colour, scale, shape, x }: Placed) =>
    placed(put(shape, colour), x, shape.hangs ? 0 : y - foot * scale, scale);

/** Things on an oak table in the morning sun. */
export const table = (things: Placed[], wall: string, width = 800, height = 800) => {
  // In a picture 800 high the boards begin at 624 and the feet stand at 680, a little in front of
  // the edge.
  const edge = height * 0.78;
  // The boards go over the sunlight and so end it at the table. Things are painted in the order of
  // the list, the later ones in front.
  return drawing(
    `<rect width="${width}" height="${height}" fill="${wall}"/>` +
      sunlight(width, height) +
      boards(edge, width, height) +
      things.map(onTable(edge + height * 0.07)).join(''),
    width,
    height,
  );
};

/** The same table by lamplight; everything far from the lamp lies in the dark. */
export const night = (
  things: Placed[],
  wall: string,
  width: number,
  height: number,
  lamp: number,
) => {
  const edge = height * 0.78;
  // The gradient is measured in pixels of the picture, so lamp is an x position and not a share of
  // the width. At a height of 800 the light is centred at y 448 and reaches its darkest at 560
  // pixels; beyond that the last stop goes on.
  const veil = `<radialGradient id="dark" gradientUnits="userSpaceOnUse" cx="${lamp}" cy="${height * 0.56}" r="${height * 0.7}">${stop(0, '#ffb860', 0.05)}${stop(0.2, '#e0913f', 0.2)}${stop(0.45, '#5a3326', 0.6)}${stop(1, '#17131f', 0.92)}</radialGradient>`;
  // The veil comes last and covers the things as well as the wall, so they darken with their
  // distance from the lamp.
  return drawing(
    `<rect width="${width}" height="${height}" fill="${wall}"/>${boards(edge, width, height)}` +
      things.map(onTable(edge + height * 0.07)).join('') +
      `${veil}<rect width="${width}" height="${height}" fill="url(#dark)"/>`,
    width,
    height,
  );
};

/** Clothes on a rail. */
export const rail = (things: Placed[], wall: string, width: number, height: number) => {
  // The hanger is scaled with the garment and centred on its square: at x 100 and scale 0.5 the
  // hook is at 300 and the arms run from 225 to 375. The garment is painted over it. All squares
  // start at y 60, whatever their scale.
  const hung = ({ colour, scale, shape, x }: Placed) =>
    line(
      `M${x + 400 * scale} 60 v${110 * scale} M${x + 250 * scale} ${60 + 170 * scale} Q${x + 400 * scale} ${60 + 60 * scale} ${x + 550 * scale} ${60 + 170 * scale}`,
      '#8a6a43',
      8,
    ) + placed(put(shape, colour), x, 60, scale);
  // The rail is painted last, so that it covers the tops of the hooks, and runs 20 pixels past
  // both sides to keep its ends out of sight.
  return drawing(
    `<rect width="${width}" height="${height}" fill="${wall}"/>${sunlight(width, height)}` +
      things.map(hung).join('') +
      line(`M-20 56 H${width + 20}`, '#b98a56', 20),
    width,
    height,
  );
};

/** Something that lies on a linen cloth, with a twig beside it. */
export const cloth = (shape: Shape, colour: string, tone: string) =>
  drawing(
    `<rect width="800" height="800" fill="${shade(tone, 0.9)}"/>` +
      repeat(5, (index) =>
        line(
          `M${-60 + index * 210} -20 Q${60 + index * 190} 400 ${-100 + index * 220} 820`,
          shade(tone, 1.5),
          60,
          'opacity=".3" filter="url(#blur)"',
        ),
      ) +
      `<g filter="url(#cast)">${placed(line('M0 0 Q60 120 40 280', '#6d7a4c', 8) + repeat(8, (index) => oval(20 + (index % 2 ? 34 : -12), 30 + index * 32, 14, 34, index % 2 ? '#7d8f5c' : '#6d7f50', `transform="rotate(${index % 2 ? 55 : -55} ${20 + (index % 2 ? 34 : -12)} ${30 + index * 32})"`)), 668, 60, 1, 24)}</g>` +
      sunlight(800, 800) +
      placed(put(shape, colour), 60, 90, 0.84, -5),
  );
