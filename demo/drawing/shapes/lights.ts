/*
 * Each draw returns a string of SVG markup, and its pieces are joined from back to front, so a
 * later piece covers an earlier one. The coordinates belong to a square of 800 units with its
 * middle near x 400. The fills and filters named glow and shade are defined in the defs that
 * drawing in studio.ts adds, so a fragment shows them only inside such a picture. The pendant is
 * marked as hanging, which makes the table scenes set it at the top edge and not on the boards.
 */
import { ground, line, oval, repeat, shade, solid, type Shape } from '../pen';

export const lamp: Shape = {
  // The lampshade path is painted twice, first flat and then with the half-transparent shade
  // gradient, so the flat colour still shows through. The given colour reaches just the base.
  draw: (c) =>
    `<ellipse cx="400" cy="330" rx="330" ry="290" fill="#ffe9b8" opacity=".5" filter="url(#glow)"/>` +
    ground(400, 692, 130) +
    solid(
      'M372 430 H428 Q430 470 470 520 Q520 590 476 660 Q466 692 400 692 Q334 692 324 660 Q280 590 330 520 Q370 470 372 430 Z',
      c,
      'round',
    ) +
    line('M380 430 V404 H420 V430', '#b38b4d', 10) +
    `<path d="M300 130 H500 L572 404 Q400 432 228 404 Z" fill="#f7ead0"/><path d="M300 130 H500 L572 404 Q400 432 228 404 Z" fill="url(#shade)"/>` +
    line('M302 138 Q400 150 498 138 M234 392 Q400 420 566 392', '#d9c39a', 5),
};

export const candle: Shape = {
  draw: () =>
    `<ellipse cx="400" cy="250" rx="230" ry="210" fill="#ffe2a6" opacity=".55" filter="url(#glow)"/>` +
    ground(400, 664, 170) +
    solid('M250 330 H550 V620 Q550 664 506 664 H294 Q250 664 250 620 Z', '#efe3cb') +
    `<path d="M250 330 H550 V390 H250 Z" fill="#fff" opacity=".35"/>` +
    oval(400, 330, 150, 28, '#fbf3e2') +
    oval(400, 334, 134, 22, '#f1dfba') +
    line('M400 330 V286', '#3b3026', 6) +
    `<path d="M400 196 Q436 250 422 280 Q400 304 378 280 Q364 250 400 196 Z" fill="#ffb640"/><path d="M400 230 Q418 260 410 280 Q400 292 390 280 Q382 260 400 230 Z" fill="#fff3c9"/>` +
    `<rect x="318" y="440" width="164" height="130" rx="4" fill="#fffdf7"/>` +
    line('M346 478 H454 M362 504 H438 M376 530 H424', '#6b6152', 5) +
    `<path d="M270 350 V640" stroke="#fff" stroke-width="12" opacity=".5" stroke-linecap="round"/>`,
};

export const pendant: Shape = {
  hangs: true,
  draw: () =>
    `<circle cx="400" cy="430" r="330" fill="#ffe9b8" opacity=".55" filter="url(#glow)"/>` +
    line('M400 0 V190', '#3b352e', 6) +
    `<circle cx="400" cy="430" r="240" fill="#fbf1dc"/><circle cx="400" cy="430" r="240" fill="url(#shade)" opacity=".7"/>` +
    repeat(9, (index) => {
      // The nine ribs run from y 238 to 622, evenly about the globe's middle at 430.
      const y = 238 + index * 48;
      // Half the width of the circle at this height, by Pythagoras: at y 238 it is √(57600 −
      // 36864) = 144, so the rib runs from x 256 to 544. Math.max keeps a height outside the
      // circle from giving NaN.
      const half = Math.sqrt(Math.max(0, 240 ** 2 - (y - 430) ** 2));
      return line(
        `M${(400 - half).toFixed(0)} ${y} Q400 ${y + 22} ${(400 + half).toFixed(0)} ${y}`,
        '#dcc596',
        4,
      );
    }) +
    oval(400, 196, 40, 9, '#5a4b36'),
};

export const lantern: Shape = {
  draw: (c) =>
    `<circle cx="400" cy="470" r="220" fill="#ffdf9e" opacity=".5" filter="url(#glow)"/>` +
    ground(400, 700, 190) +
    line('M400 150 m-44 0 a44 44 0 1 1 88 0', shade(c, 0.9), 12) +
    solid('M400 150 L560 280 H240 Z', c) +
    `<path d="M262 280 H538 V660 H262 Z" fill="#fff4d8" opacity=".55"/>` +
    solid('M340 500 H460 V652 H340 Z', '#f3e6c8') +
    `<path d="M400 400 Q430 446 418 474 Q400 492 382 474 Q370 446 400 400 Z" fill="#ffb640"/>` +
    line('M400 500 V480', '#3b3026', 6) +
    line('M262 280 V660 M538 280 V660 M330 280 V660 M470 280 V660', c, 12) +
    solid('M236 652 H564 V696 H236 Z', c),
};

export const tallCandles: Shape = {
  draw: () =>
    ground(400, 690, 260) +
    repeat(6, (index) => {
      const x = 166 + index * 82;
      // The remainder gives uneven heights that are the same on each run: the tops come to 180,
      // 233, 216, 199, 182 and 235.
      const top = 180 + ((index * 53) % 70);
      return (
        solid(
          `M${x} ${top + 20} Q${x + 4} ${top} ${x + 24} ${top} Q${x + 44} ${top} ${x + 48} ${top + 20} L${x + 52} 690 H${x - 4} Z`,
          index % 2 ? '#e2ad45' : '#d99f36',
        ) + line(`M${x + 24} ${top} V${top - 34}`, '#f5ecd8', 6)
      );
    }) +
    solid('M156 470 H640 V530 H156 Z', '#efe3cb') +
    line(
      'M400 470 q-70 -50 -86 -6 q10 30 86 6 q76 -50 90 -6 q-10 30 -90 6 l-30 50 M400 470 l36 50',
      '#a9583a',
      9,
    ),
};
