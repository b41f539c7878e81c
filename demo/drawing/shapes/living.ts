/*
 * Furnishings are built here as SVG strings, painted from back to front in a square of 800 units.
 * Shapes marked as lying get their shadow from put in studio.ts, while the standing ones call
 * ground first and are set on the table by their foot. The gradients round and light come from the
 * defs of the same studio, so the strings depend on being drawn there. Patterns are made by repeat
 * from an index alone, which keeps each picture the same from run to run.
 */
import { fold, ground, line, oval, placed, repeat, shade, solid, within, type Shape } from '../pen';
import { mug } from './kitchen';

export const throwBlanket: Shape = {
  lies: true,
  draw: (c) => {
    const folded = 'M170 210 Q170 180 200 180 H590 Q620 180 620 210 V580 H170 Z';
    // The wide vertical bars begin every 88 units and are 40 wide, so the first gap runs from 236
    // to 284 and the thin line at 260 lies in its middle. Bars and lines are half transparent,
    // which makes the crossings denser, and they run past the folded outline on purpose, since
    // within gets that outline too.
    const check =
      repeat(
        5,
        (index) =>
          `<rect x="${196 + index * 88}" y="150" width="40" height="460" fill="${shade(c, 1.5)}" opacity=".45"/>`,
      ) +
      repeat(
        5,
        (index) =>
          `<rect x="150" y="${206 + index * 80}" width="500" height="36" fill="${shade(c, 1.5)}" opacity=".45"/>`,
      ) +
      repeat(5, (index) =>
        line(`M${260 + index * 88} 150 V610`, shade(c, 0.6), 5, 'opacity=".5"'),
      ) +
      repeat(5, (index) => line(`M150 ${266 + index * 80} H660`, shade(c, 0.6), 5, 'opacity=".5"'));
    // The fringe comes first because its strands start at y 574, where the layers painted later
    // hide their upper ends. The two back layers reach x 662 and 642 against 620 for the front
    // one, so their edges show as folds on the right. One group turns everything together.
    return (
      `<g transform="rotate(-7 400 400)">` +
      repeat(28, (index) =>
        line(`M${178 + index * 16} 574 q${index % 2 ? 5 : -4} 26 0 62`, shade(c, 0.88), 7),
      ) +
      solid('M190 196 H640 Q662 196 662 220 V566 H190 Z', shade(c, 0.78)) +
      solid('M180 188 H626 Q642 188 642 214 V574 H180 Z', shade(c, 0.9)) +
      solid(folded, c) +
      within('check', folded, check) +
      fold('M200 300 Q400 330 600 290', c, 18) +
      `</g>`
    );
  },
};

/**
 * Both cushions share this outline. Its sides bend inwards between the corners: the top edge
 * starts at y 190 and dips to 205 in the middle.
 */
const pillow =
  'M180 190 Q400 220 620 190 Q650 190 646 224 Q620 400 646 580 Q650 616 616 614 Q400 584 184 614 Q150 616 154 580 Q180 400 154 224 Q150 190 180 190 Z';

export const cushion: Shape = {
  lies: true,
  draw: (c) =>
    solid(pillow, c, 'round') +
    fold(
      'M200 230 Q260 270 280 330 M600 230 Q540 270 520 330 M200 572 Q260 530 280 480 M600 572 Q540 530 520 480',
      c,
      18,
    ) +
    line(
      'M186 206 Q400 234 614 206 Q634 206 630 232 Q606 400 630 574 Q632 598 610 598 Q400 570 190 598 Q168 598 170 574 Q194 400 170 232 Q168 206 186 206',
      shade(c, 0.84),
      4,
    ),
};

export const stripedCushion: Shape = {
  lies: true,
  // The round gradient is laid on after the stripes, so that the shading falls on them as well as
  // on the cream ground. The stripes alternate between 22 and 8 wide, and the outer ones bow
  // towards the middle: the first has its ends at x 196 and its control point at 206, the last 604
  // and 582. The edging goes last and covers the cut ends of the stripes.
  draw: (c) =>
    solid(pillow, '#f1e9da') +
    within(
      'cushion',
      pillow,
      repeat(9, (index) =>
        line(
          `M${196 + index * 51} 170 Q${206 + index * 47} 400 ${196 + index * 51} 640`,
          c,
          index % 2 ? 8 : 22,
        ),
      ),
    ) +
    `<path d="${pillow}" fill="url(#round)" opacity=".8"/>` +
    line(pillow, c, 7),
};

export const chair: Shape = {
  // The seat is painted after the back, whose lower edge at y 470 would otherwise show across it.
  draw: (c) =>
    ground(410, 704, 250, 22) +
    line('M250 560 L210 700 M560 560 L610 700 M300 560 L290 680 M520 560 L540 680', '#9a6a3d', 20) +
    line('M180 400 Q170 440 196 470 H300 M640 400 Q650 440 620 470 H520', '#b37f4c', 24) +
    solid('M246 190 Q250 120 320 116 H500 Q570 120 576 190 L594 470 H226 Z', c) +
    repeat(7, (index) => {
      // Four buttons sit in the upper row from x 312 and three in the lower from 345, which is
      // half a step of 66 further on, so the rows are staggered.
      const [x, y] = [index < 4 ? 312 + index * 66 : 345 + (index - 4) * 66, index < 4 ? 220 : 310];
      return fold(`M${x - 16} ${y} h32`, c, 10) + oval(x, y, 6, 6, shade(c, 0.6));
    }) +
    solid(
      'M200 450 Q410 420 620 450 Q650 456 648 500 Q646 552 610 558 H210 Q174 552 172 500 Q170 456 200 450 Z',
      shade(c, 1.1),
    ) +
    fold('M196 530 Q410 550 626 530', c, 16),
};

export const stool: Shape = {
  // Two equal ovals 18 units apart give the seat its thickness. The rings grow from 60 to 160 wide
  // and from 14 to 40 high, which keeps even the largest inside the seat of 212 by 54.
  draw: () =>
    ground(400, 690, 190) +
    line('M310 330 L240 686 M490 330 L560 686 M400 340 L400 660', '#b07a45', 28) +
    line('M276 520 Q400 548 524 520', '#9a6838', 16) +
    oval(400, 322, 212, 54, '#a87040') +
    oval(400, 304, 212, 54, '#d3a066') +
    `<ellipse cx="400" cy="304" rx="212" ry="54" fill="url(#light)"/>` +
    repeat(
      3,
      (index) =>
        `<ellipse cx="${390 + index * 8}" cy="304" rx="${60 + index * 50}" ry="${14 + index * 13}" fill="none" stroke="#b9834c" stroke-width="4" opacity=".7"/>`,
    ),
};

export const sideTable: Shape = {
  // The mug is a whole shape of its own, shrunk to 0.34 and given a fixed colour. With the foot
  // height of 672 that the studio uses, it stands at about 126 + 672 × 0.34 = 354, which is on the
  // table top, and so it has to be painted after it.
  draw: (c) =>
    ground(400, 700, 200) +
    line('M300 370 L230 694 M500 370 L570 694 M400 390 V670', shade(c, 0.8), 16) +
    oval(400, 360, 260, 66, shade(c, 0.8)) +
    oval(400, 340, 260, 66, shade(c, 1.1)) +
    oval(400, 346, 240, 56, c) +
    `<ellipse cx="400" cy="346" rx="240" ry="56" fill="url(#light)"/>` +
    placed(mug.draw('#efe6d2'), 250, 126, 0.34) +
    `<path d="M440 352 L560 332 L590 352 L468 376 Z" fill="#a9583a"/><path d="M440 352 L468 376 V386 L440 362 Z M468 376 L590 352 V362 L468 386 Z" fill="#f4ecdc"/>`,
};

export const rug: Shape = {
  lies: true,
  draw: () =>
    `<circle cx="400" cy="400" r="300" fill="#cfa86e"/>` +
    repeat(12, (index) => {
      // The radii go from 290 down to 26. Steps of 24 with strokes of 17 leave 7 units of the
      // ground disc showing between the rings.
      const radius = 290 - index * 24;
      // The dashes repeat every 25 units, and the offset of 9 for each ring keeps their gaps from
      // lining up. Every third ring takes the paler colour.
      return `<circle cx="400" cy="400" r="${radius}" fill="none" stroke="${index % 3 ? '#b98e52' : '#e2c48f'}" stroke-width="17" stroke-dasharray="20 5" stroke-dashoffset="${index * 9}"/>`;
    }) +
    `<circle cx="400" cy="400" r="300" fill="url(#light)"/>`,
};

export const clock: Shape = {
  lies: true,
  draw: (c) =>
    `<circle cx="400" cy="400" r="262" fill="#c49a68"/><circle cx="400" cy="400" r="262" fill="url(#round)"/><circle cx="400" cy="400" r="232" fill="${shade(c, 1.05)}"/>` +
    repeat(12, (index) => {
      // Sine goes to x and minus cosine to y, so index 0 is at the top and the marks run
      // clockwise: index 3 gives a mark from 578 to 612 at y 400.
      const [sin, cos] = [Math.sin((index * Math.PI) / 6), Math.cos((index * Math.PI) / 6)];
      // The marks at the quarters start further in and are 34 long; the others are 16.
      const inner = index % 3 ? 196 : 178;
      return line(
        `M${(400 + sin * inner).toFixed(1)} ${(400 - cos * inner).toFixed(1)} L${(400 + sin * 212).toFixed(1)} ${(400 - cos * 212).toFixed(1)}`,
        '#3b352e',
        index % 3 ? 6 : 12,
      );
    }) +
    line('M400 400 L318 322', '#3b352e', 16) +
    line('M400 400 L500 270', '#3b352e', 10) +
    line('M400 430 V250', '#b4552f', 4) +
    `<circle cx="400" cy="400" r="15" fill="#b4552f"/>`,
};

export const mirror: Shape = {
  lies: true,
  // The glass path repeats the circle of radius 252 about 400, 420, so the two must change
  // together. It takes two half arcs, because an SVG arc that ends where it starts draws nothing.
  // The reflections run beyond the circle, down to y 700, and rely on within to hold them to the
  // glass.
  draw: () =>
    line('M400 140 V70', '#8a6a35', 10) +
    `<circle cx="400" cy="420" r="274" fill="#c9a24f"/><circle cx="400" cy="420" r="274" fill="url(#round)"/><circle cx="400" cy="420" r="252" fill="#dfe7e6"/>` +
    within(
      'glass',
      'M148 420 A252 252 0 1 0 652 420 A252 252 0 1 0 148 420 Z',
      `<path d="M148 520 H652 V700 H148 Z" fill="#c3cfcd"/><path d="M560 700 V470 M560 560 q-60 -20 -70 -90 q70 10 70 90 M560 520 q60 -20 70 -90 q-70 10 -70 90" stroke="#6f8f63" stroke-width="10" fill="#7fa071"/>
      <path d="M160 560 L460 140 L560 140 L200 650 Z" fill="#fff" opacity=".4"/><path d="M300 660 L620 210 L650 240 L350 680 Z" fill="#fff" opacity=".3"/>`,
    ),
};

export const print: Shape = {
  lies: true,
  draw: () =>
    solid('M190 90 H610 V710 H190 Z', '#c99f6b') +
    `<rect x="212" y="112" width="376" height="576" fill="#fbf7ee"/><rect x="250" y="160" width="300" height="480" fill="#f4eedf"/>` +
    `<path d="M400 600 Q392 400 420 210" stroke="#3f5a3c" stroke-width="7" fill="none" stroke-linecap="round"/>` +
    repeat(9, (index) => {
      const y = 560 - index * 38;
      // The leaves shrink from 1.2 at the bottom to 0.4 at the top.
      const size = 1.2 - index * 0.1;
      // A side of 1 or -1 mirrors the leaf about its stalk at the origin. The shift of 2.4 for
      // each pair follows the lean of the stem.
      const leaf = (side: number) =>
        `<path d="M0 0 Q${side * 40} -36 ${side * 96} -40 Q${side * 70} 4 0 0" fill="#55774b" transform="translate(${396 + index * 2.4} ${y}) scale(${size.toFixed(2)})"/>`;
      return leaf(1) + leaf(-1);
    }),
};

export const ropeBasket: Shape = {
  // The dark opening comes before the balls and the front after them. The front edge dips to y 367
  // in the middle and the balls end at 366 and 362, so they stay almost whole. Each woven row
  // moves in by 3.4 at both ends to follow the narrowing sides, and its sag drops from 42 to 26
  // units towards the bottom.
  draw: (c) =>
    ground(400, 680, 230) +
    oval(400, 320, 240, 50, shade(c, 0.6)) +
    `<circle cx="330" cy="296" r="70" fill="#a9583a"/><circle cx="330" cy="296" r="70" fill="url(#round)"/>` +
    line('M280 270 Q330 300 376 262 M276 300 Q330 330 390 300', '#8a4329', 5) +
    `<circle cx="460" cy="300" r="62" fill="#4f8068"/><circle cx="460" cy="300" r="62" fill="url(#round)"/>` +
    line('M416 276 Q460 306 504 276 M410 304 Q460 334 514 304', '#3b6350', 5) +
    solid('M160 322 Q400 412 640 322 L606 640 Q600 684 540 684 H260 Q200 684 194 640 Z', c) +
    repeat(9, (index) =>
      line(
        `M${166 + index * 3.4} ${364 + index * 35} Q400 ${448 + index * 31} ${634 - index * 3.4} ${364 + index * 35}`,
        shade(c, 0.8),
        6,
        'opacity=".8"',
      ),
    ) +
    line('M150 400 q-50 40 6 84 M650 400 q50 40 -6 84', shade(c, 0.86), 20),
};
