/*
 * Plants and the vessels that hold or water them are drawn here as SVG strings. Stems and leaves
 * come first and the vessel after them, so that it hides where they begin; openings and rims
 * follow on top. Each shape starts with ground and stands on its foot, since none is marked as
 * lying or hanging. The gradients and the soft filter they name live in the defs of studio.ts.
 */
import { ground, line, oval, placed, repeat, shade, solid, type Shape } from '../pen';

export const vase: Shape = {
  // The stems start at y 330, just below the neck at 320, so the vase covers their ends. Each leaf
  // is listed as x, y and turn, and rotates about its own centre. The last arc has a sweep flag of
  // 0, which takes it through the lower half of the opening and makes it the front of the rim.
  draw: (c) =>
    ground(400, 684, 150) +
    `<g stroke="#6d6a45" fill="none" stroke-width="6" stroke-linecap="round"><path d="M396 330 C380 250 330 190 300 110 M402 330 C404 240 420 170 430 80 M408 330 C430 260 480 220 520 170"/></g>` +
    `<g fill="#8b8a5a">${[
      [318, 150, -40],
      [340, 196, 30],
      [300, 108, -20],
      [416, 150, 20],
      [428, 112, -30],
      [432, 78, 10],
      [470, 226, 60],
      [500, 190, 20],
      [522, 166, 50],
      [362, 240, -50],
    ]
      .map(
        ([x, y, turn]) =>
          `<ellipse cx="${x}" cy="${y}" rx="13" ry="30" transform="rotate(${turn} ${x} ${y})"/>`,
      )
      .join('')}</g>` +
    solid(
      'M366 320 H434 Q430 380 470 410 Q566 470 556 570 Q544 686 400 686 Q256 686 244 570 Q234 470 330 410 Q370 380 366 320 Z',
      c,
      'round',
    ) +
    oval(400, 320, 35, 9, shade(c, 0.5)) +
    line('M366 320 a35 9 0 0 0 70 0', shade(c, 1.25), 5) +
    line('M252 540 Q400 580 548 540', shade(c, 0.86), 5, 'opacity=".6"'),
};

export const pottedPlant: Shape = {
  // All leaves turn about 400, 440, a point that the pot's rim hides later. The more a leaf leans,
  // the shorter it is: a turn of 12 puts its tip at 142 before turning, one of -64 at 194. The
  // vein ends 40 below the tip. Odd leaves are wider by 20 at each lower control point.
  draw: () =>
    ground(400, 690, 160) +
    `<g fill="#5f7f4e">${[-64, -38, -14, 12, 38, 62]
      .map(
        (turn, index) =>
          `<path d="M400 440 C${350 - (index % 2) * 20} 330 360 210 400 ${130 + Math.abs(turn)} C440 210 ${450 + (index % 2) * 20} 330 400 440 Z" transform="rotate(${turn} 400 440)" fill="${index % 2 ? '#6f9159' : '#537246'}"/><path d="M400 430 V${170 + Math.abs(turn)}" stroke="#88a870" stroke-width="4" transform="rotate(${turn} 400 440)"/>`,
      )
      .join('')}</g>` +
    solid('M274 470 H526 L500 668 Q498 684 480 684 H320 Q302 684 300 668 Z', '#bd6b45') +
    solid(
      'M256 420 H544 Q552 420 552 430 V474 Q552 484 544 484 H256 Q248 484 248 474 V430 Q248 420 256 420 Z',
      '#c9774f',
    ) +
    line('M282 500 H518', '#8f4c2e', 8, 'opacity=".35" filter="url(#soft)"') +
    oval(400, 688, 128, 12, '#a85a38'),
};

export const wateringCan: Shape = {
  // The spout and the handle go before the body, which covers their lower ends. The opening spans
  // x 230 to 500, exactly the body's upper edge, so the two must be changed together.
  draw: (c) =>
    ground(370, 670, 210) +
    line('M230 420 C80 300 120 200 300 250', shade(c, 0.9), 24) +
    solid('M470 560 Q600 500 676 230 L712 244 Q660 560 480 640 Z', shade(c, 0.92)) +
    solid('M660 200 L744 236 L726 262 L656 232 Z', shade(c, 1.1)) +
    solid('M230 330 H500 L524 640 Q526 672 494 672 H236 Q204 672 206 640 Z', c) +
    oval(365, 330, 135, 30, shade(c, 0.7)) +
    line('M232 326 a135 30 0 0 0 266 0', shade(c, 1.3), 7) +
    line('M216 590 Q370 620 516 590', shade(c, 0.84), 6),
};

export const budVases: Shape = {
  draw: () => {
    // The vase is drawn in its own space, with its middle at x 100 and its base at y 580. The
    // flower comes as finished markup and is painted over the stem but under the vase.
    const small = (c: string, stem: string, flower: string) =>
      line('M100 330 Q90 240 112 150', stem, 7) +
      flower +
      solid(
        'M78 320 H122 Q118 380 160 430 Q196 500 150 560 Q130 580 100 580 Q70 580 50 560 Q4 500 40 430 Q82 380 78 320 Z',
        c,
        'round',
      ) +
      oval(100, 320, 22, 6, shade(c, 0.5));
    // Seven petals at steps of 51 degrees come to 357, which nearly closes the circle. They turn
    // about 112, 146, close to the end of the stem.
    const petals = (colour: string) =>
      repeat(
        7,
        (index) =>
          `<ellipse cx="112" cy="118" rx="15" ry="34" fill="${colour}" transform="rotate(${index * 51} 112 146)"/>`,
      ) + `<circle cx="112" cy="146" r="15" fill="#d9a13a"/>`;
    // The leaves alternate between x 126 and 84. The rotation repeats the same centre, so each
    // leaf turns on the spot.
    const twig = repeat(
      5,
      (index) =>
        `<ellipse cx="${104 + (index % 2 ? 22 : -20)}" cy="${170 + index * 26}" rx="10" ry="22" fill="#7d8f5c" transform="rotate(${index % 2 ? 50 : -50} ${104 + (index % 2 ? 22 : -20)} ${170 + index * 26})"/>`,
    );
    // The middle vase is smaller and therefore starts lower: 212 + 580 × 0.8 = 676, against 670
    // for the other two, which keeps the bases nearly level.
    return (
      ground(400, 676, 290, 22) +
      placed(small('#a9c4d0', '#6d7a4c', petals('#f6efe2')), 100, 90) +
      placed(small('#dcb98a', '#6d7a4c', twig), 310, 212, 0.8) +
      placed(small('#a9583a', '#6d7a4c', petals('#dc8f7c')), 480, 90)
    );
  },
};
