/*
 * Paints bags, footwear, hats and small wearables as strings of SVG markup, each joined in paint
 * order so that later pieces cover earlier ones. A shape's draw takes one base colour, derives
 * trim through shade and adds a few fixed colours; marketBasket takes none. Pairs come from a
 * private helper that draws one item, called twice, with the rear copy darker and joined first.
 * Shapes drawn without ground set lies instead. Coordinates are plain numbers in one space centred
 * near x 400, so parts that touch must be moved together.
 */
import { fold, ground, line, oval, placed, repeat, shade, solid, within, type Shape } from '../pen';

/**
 * The rear handle comes before the body, which hides its ends at y 320 because the top edge sits a
 * little above that. The front handle comes after the body and ends at 396, inside the patches
 * that span y 366 to 400.
 */
export const tote: Shape = {
  draw: (c) =>
    ground(400, 690, 220) +
    line('M306 320 C306 90 494 90 494 320', shade(c, 0.66), 24) +
    solid('M196 306 Q400 322 604 306 L632 664 Q632 692 602 692 H198 Q168 692 168 664 Z', c) +
    fold('M250 360 Q276 500 238 670 M560 360 Q536 520 572 670 M330 600 Q400 630 470 600', c, 18) +
    line('M198 336 Q400 352 602 336', shade(c, 0.8), 3, 'stroke-dasharray="10 6"') +
    line('M290 396 C290 130 510 130 510 396', shade(c, 1.1), 26) +
    line('M278 366 h24 v34 h-24 z M498 366 h24 v34 h-24 z', shade(c, 0.72), 3) +
    `<g opacity=".85" stroke="${shade(c, 0.5)}" stroke-width="7" fill="none" stroke-linecap="round">
      <path d="M400 610 V476"/><path d="M400 560 q-46 -6 -52 -50 q46 2 52 50 M400 532 q46 -6 52 -50 q-46 2 -52 50 M400 494 q-24 -22 0 -54 q24 32 0 54"/></g>`,
};

const sneaker = (c: string) =>
  solid(
    'M120 430 Q128 350 190 330 L300 318 Q330 380 410 410 Q540 444 600 470 Q660 492 660 540 H116 Q110 480 120 430 Z',
    c,
  ) +
  fold('M200 420 Q280 470 400 470', c, 14) +
  solid('M508 452 Q600 470 640 492 Q664 512 660 540 H500 Q486 490 508 452 Z', shade(c, 1.25)) +
  `<path d="M190 330 L300 318 Q306 336 318 350 Q250 376 196 352 Z" fill="${shade(c, 0.55)}"/>` +
  repeat(5, (index) => {
    // Laces step down along the instep: index 0 starts at (318, 366) and index 4 at (454, 426).
    // The eyelet follows its lace so that it sits on top of the lace's upper end.
    const x = 318 + index * 34;
    const y = 366 + index * 15;
    return line(`M${x} ${y} l-26 44`, '#fdfbf6', 9) + oval(x + 2, y, 5, 5, shade(c, 0.5));
  }) +
  line('M128 430 Q170 470 172 536', shade(c, 0.8), 4) +
  `<path d="M108 536 H664 Q672 580 640 584 H130 Q106 582 108 536 Z" fill="#f6f1e6"/>` +
  line('M112 552 H664', shade(c, 0.85), 5);

export const sneakers: Shape = {
  draw: (c) =>
    ground(400, 640, 290, 24) +
    `<g transform="translate(120 -110) scale(.92)">${sneaker(shade(c, 0.9))}</g>` +
    `<g transform="translate(-10 54)">${sneaker(c)}</g>`,
};

/**
 * Straps run from y 330 to 500 and cross the pocket's top edge at 490, so they must follow the
 * pocket. The buckles are 32 wide from x 314 and 454, which centres them on the straps at 330 and
 * 470.
 */
export const backpack: Shape = {
  draw: (c) =>
    ground(400, 690, 210) +
    line('M340 150 Q340 90 400 90 Q460 90 460 150', shade(c, 0.6), 20) +
    solid(
      'M230 260 Q230 140 400 140 Q570 140 570 260 V640 Q570 692 520 692 H280 Q230 692 230 640 Z',
      c,
    ) +
    solid('M232 230 Q240 140 400 140 Q560 140 568 230 L560 400 Q400 436 240 400 Z', shade(c, 1.1)) +
    fold('M260 420 Q400 450 540 420', c, 18) +
    solid('M272 490 H528 V640 Q528 660 508 660 H292 Q272 660 272 640 Z', shade(c, 0.92)) +
    line('M272 520 H528', shade(c, 0.7), 5) +
    line('M330 330 V500 M470 330 V500', '#a8703f', 24) +
    repeat(
      2,
      (index) =>
        `<rect x="${314 + index * 140}" y="452" width="32" height="26" rx="4" fill="none" stroke="#d9b46a" stroke-width="6"/>`,
    ),
};

/**
 * Used both as the painted body and as the outline that holds the weave, so the two cannot drift
 * apart.
 */
const basketBody =
  'M150 330 H650 Q640 560 590 660 Q580 684 550 684 H250 Q220 684 210 660 Q160 560 150 330 Z';
const weave = (colour: string) =>
  repeat(10, (row) =>
    repeat(15, (column) => {
      // Each chevron is 36 wide, equal to the column step, so a row joins into one zigzag. Odd
      // rows shift by 18, half a step. Their last chevron reaches x 698 while the basket ends at
      // 650, so the pattern relies on within to trim it.
      const x = 140 + column * 36 + (row % 2) * 18;
      return line(`M${x} ${352 + row * 34} l18 16 l18 -16`, colour, 5, 'opacity=".75"');
    }),
  );

export const marketBasket: Shape = {
  draw: () =>
    ground(400, 680, 230) +
    line('M270 330 C280 90 520 90 530 330', '#8a5a34', 22) +
    solid(basketBody, '#d6b277') +
    within('weave', basketBody, weave('#a9824a')) +
    line('M146 332 Q400 352 654 332', '#b98d50', 22) +
    line('M250 346 C262 130 538 130 550 346', '#a46d40', 24),
};

export const weekender: Shape = {
  draw: (c) =>
    ground(400, 650, 290, 26) +
    line('M300 330 C300 150 500 150 500 330', '#7e4f2c', 20) +
    solid(
      'M150 340 Q160 290 230 290 H570 Q640 290 650 340 L668 600 Q668 652 616 652 H184 Q132 652 132 600 Z',
      c,
    ) +
    fold('M220 360 Q250 480 200 630 M580 360 Q550 480 600 630', c, 20) +
    line('M176 318 H624', '#efe7d6', 8) +
    `<path d="M132 560 H668 V600 Q668 652 616 652 H184 Q132 652 132 600 Z" fill="#9a6238"/>` +
    line('M290 310 V560 M510 310 V560', '#9a6238', 26) +
    line('M290 360 C290 190 510 190 510 360', '#b37848', 22) +
    line('M140 566 H660', '#e5c690', 3, 'stroke-dasharray="10 6"'),
};

export const cap: Shape = {
  draw: (c) =>
    ground(390, 560, 240, 24) +
    solid('M180 500 Q170 270 390 262 Q600 270 596 490 Q400 540 180 500 Z', c) +
    line('M390 264 Q330 380 330 512 M390 264 Q470 380 486 510', shade(c, 0.76), 5) +
    `<circle cx="390" cy="262" r="14" fill="${shade(c, 0.8)}"/>` +
    solid('M420 500 Q560 490 600 466 Q700 500 706 546 Q600 584 430 548 Z', shade(c, 0.84)) +
    line('M190 492 Q400 530 594 482', shade(c, 0.7), 6),
};

export const beanie: Shape = {
  draw: (c) =>
    ground(400, 630, 210) +
    `<circle cx="400" cy="170" r="52" fill="${shade(c, 1.25)}"/><circle cx="400" cy="170" r="52" fill="url(#round)"/>` +
    solid('M210 540 Q196 206 400 200 Q604 206 590 540 Z', c) +
    repeat(13, (index) => {
      // Ribs run from x 222 to 582 at the bottom and gather towards 400 at the top, keeping 12
      // percent of their offset: x 222 is 178 left of centre, so it ends at 400 - 21.36 = 378.64.
      // Their feet at y 520 are hidden by the cuff painted afterwards.
      const x = 222 + index * 30;
      return line(
        `M${x} 520 Q${400 + (x - 400) * 0.9} 300 ${400 + (x - 400) * 0.12} 208`,
        shade(c, 0.8),
        6,
        'opacity=".7"',
      );
    }) +
    solid('M196 490 Q400 530 604 490 L608 600 Q400 650 192 600 Z', shade(c, 1.12)) +
    repeat(15, (index) =>
      line(
        `M${212 + index * 27} ${504 + 14 * Math.sin((index / 14) * 3.1)} v100`,
        shade(c, 0.86),
        6,
        'opacity=".7"',
      ),
    ),
};

export const scarf: Shape = {
  lies: true,
  draw: (c) => {
    // Draws one hanging end in its own space, 150 wide and 430 tall, turned about its top left
    // corner and then moved to (x, 240). A turn of 6 swings the hem about 45 units left, and -8
    // swings it about 60 right, so the two ends spread apart.
    const end = (x: number, turn: number) => {
      const band = repeat(
        5,
        (index) =>
          `<rect x="0" y="${40 + index * 84}" width="150" height="26" fill="${shade(c, 1.5)}" opacity=".55"/>`,
      );
      const warp = repeat(
        3,
        (index) =>
          `<rect x="${24 + index * 44}" y="0" width="14" height="430" fill="${shade(c, 0.62)}" opacity=".4"/>`,
      );
      // Starts at y 428, two units inside the cloth that ends at 430, and is joined before the
      // cloth so that the overlap is hidden.
      const fringe = repeat(12, (index) => line(`M${8 + index * 12} 428 v40`, shade(c, 0.9), 5));
      return `<g transform="translate(${x} 240) rotate(${turn})">${fringe}${solid('M0 0 H150 V430 H0 Z', c)}${band}${warp}</g>`;
    };
    return (
      end(230, 6) +
      end(430, -8) +
      solid('M210 240 Q220 120 400 116 Q580 120 590 240 Q590 340 400 340 Q210 340 210 240 Z', c) +
      `<path d="M300 214 Q310 180 400 178 Q490 180 500 214 Q490 244 400 246 Q310 244 300 214 Z" fill="${shade(c, 0.45)}"/>` +
      line(
        'M236 280 Q400 380 564 280 M230 180 Q400 100 570 180',
        shade(c, 1.5),
        18,
        'opacity=".5"',
      ) +
      fold('M250 300 Q400 330 550 300', c, 14)
    );
  },
};

const sock = (c: string) =>
  solid(
    'M250 120 H400 V420 Q400 470 440 500 L560 560 Q610 590 590 640 Q560 690 490 676 L300 610 Q250 590 250 530 Z',
    c,
  ) +
  `<path d="M250 470 Q330 470 330 560 Q320 610 300 610 Q250 590 250 530 Z" fill="${shade(c, 1.4)}"/>` +
  `<path d="M520 540 L560 560 Q610 590 590 640 Q560 690 490 676 Q480 600 520 540 Z" fill="${shade(c, 1.4)}"/>` +
  repeat(9, (index) => line(`M${262 + index * 16} 124 v62`, shade(c, 0.8), 5)) +
  line('M250 194 H400 M250 226 H400', shade(c, 1.5), 12);

export const socks: Shape = {
  lies: true,
  draw: (c) => placed(sock(shade(c, 0.92)), 120, -20, 0.98, 8) + placed(sock(c), -40, 40, 0.98, -4),
};

const slipper = (c: string) =>
  solid(
    'M110 470 Q112 420 170 410 Q250 400 300 440 Q330 350 470 340 Q640 350 670 450 Q690 540 640 556 H150 Q104 550 110 470 Z',
    c,
  ) +
  `<path d="M160 424 Q250 404 306 446 Q320 470 300 480 Q220 500 150 470 Q140 440 160 424 Z" fill="${shade(c, 0.55)}"/>` +
  line('M306 446 Q330 356 470 346', shade(c, 1.4), 10) +
  fold('M420 400 Q540 400 620 470', c, 18) +
  `<path d="M110 530 Q380 566 664 530 Q660 572 620 574 H160 Q114 572 110 530 Z" fill="#8a6a4c"/>`;

export const slippers: Shape = {
  draw: (c) =>
    ground(400, 630, 280, 24) +
    placed(slipper(shade(c, 0.9)), 150, -90, 0.88) +
    placed(slipper(c), -10, 60),
};

const boot = (c: string) =>
  solid('M250 130 H430 L424 430 Q430 480 520 510 Q620 540 620 610 V640 H250 Z', c) +
  line('M252 160 H430', shade(c, 1.5), 22) +
  fold('M300 200 Q290 400 320 520 M420 460 Q380 500 340 500', c, 18) +
  `<path d="M244 630 H626 V660 Q624 676 600 676 H390 L380 662 H340 V676 H262 Q244 676 244 660 Z" fill="${shade(c, 0.5)}"/>` +
  line('M470 540 Q560 560 600 600', '#fff', 12, 'opacity=".35"');

export const boots: Shape = {
  draw: (c) =>
    ground(420, 690, 250) + placed(boot(shade(c, 0.86)), 110, -16, 0.96) + placed(boot(c), -60, 14),
};

/**
 * One group holds every part, so the tilt of -14 degrees about (400, 400) keeps them aligned. The
 * rib lines end on the points between the canopy's scallops, such as (190, 400) and (296, 400).
 */
export const umbrella: Shape = {
  lies: true,
  draw: (c) =>
    `<g transform="rotate(-14 400 400)">` +
    line('M400 150 V620 Q400 690 460 690 Q510 690 510 640', '#9a6a3d', 18) +
    solid(
      'M400 130 Q160 140 90 410 Q130 370 190 400 Q240 360 296 400 Q350 360 400 400 Q450 360 504 400 Q560 360 610 400 Q670 370 710 410 Q640 140 400 130 Z',
      c,
    ) +
    line(
      'M400 132 Q250 220 190 400 M400 132 Q320 240 296 400 M400 132 V400 M400 132 Q480 240 504 400 M400 132 Q550 220 610 400',
      shade(c, 0.72),
      4,
    ) +
    line('M400 130 V96', '#9a6a3d', 12) +
    `</g>`,
};

/**
 * Both cards are joined before the body, which hides all but the part above y 280: about 50 units
 * of the first and 24 of the second, before their tilt.
 */
export const wallet: Shape = {
  draw: (c) =>
    ground(400, 600, 230, 22) +
    `<rect x="230" y="230" width="320" height="200" rx="14" fill="#e9dfcb" transform="rotate(-4 400 330)"/><rect x="240" y="256" width="320" height="200" rx="14" fill="#8fa9a0" transform="rotate(-2 400 330)"/>` +
    solid(
      'M170 300 Q170 280 190 280 H610 Q630 280 630 300 V580 Q630 602 608 602 H192 Q170 602 170 580 Z',
      c,
    ) +
    line('M184 294 H616 V588 H184 Z', shade(c, 1.35), 4, 'stroke-dasharray="12 8"') +
    solid(
      'M520 400 H640 Q652 400 652 412 V472 Q652 484 640 484 H520 Q484 480 484 442 Q484 404 520 400 Z',
      shade(c, 0.84),
    ) +
    `<circle cx="526" cy="442" r="13" fill="#d9b46a"/>`,
};
