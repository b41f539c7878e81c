/*
 * Draws bathroom and bedroom goods as SVG markup, joined so that each layer hides the edge of the
 * one before. The colour passed to draw sets the main tone and shade gives the variants, except
 * for soap, which uses fixed colours. Repeated marks are placed by arithmetic on an index, so they
 * land in the same spots on every draw.
 */
import { fold, ground, line, repeat, shade, solid, within, type Shape } from '../pen';

export const towels: Shape = {
  draw: (c) =>
    ground(400, 660, 240, 24) +
    repeat(4, (index) => {
      // Towels stack upwards from y 562 to 298. Each is 92 tall against a step of 88, so a towel
      // covers the top 4 units of the one below; drawing the bottom one first is what makes this
      // work.
      const y = 562 - index * 88;
      // Holds one tone for each of the four towels. The ! tells the compiler that the entry
      // exists, so raising the repeat count without adding a tone would pass undefined on.
      const tone = [c, shade(c, 1.3), shade(c, 0.88), c][index]!;
      return (
        solid(
          `M190 ${y} H600 Q624 ${y + 2} 624 ${y + 46} Q624 ${y + 90} 600 ${y + 92} H190 Q168 ${y + 88} 168 ${y + 46} Q168 ${y + 4} 190 ${y} Z`,
          tone,
        ) +
        line(`M176 ${y + 30} H612 M176 ${y + 60} H612`, shade(tone, 0.82), 4, 'opacity=".7"') +
        fold(`M182 ${y + 84} H604`, tone, 12)
      );
    }),
};

export const robe: Shape = {
  lies: true,
  draw: (c) => {
    // Serves as both the painted robe and the limit of the waffle grid, whose lines run on to 700
    // and 720 and would otherwise cross the empty space beside the sleeves.
    const body =
      'M318 120 L238 150 Q190 172 176 230 L122 520 Q156 548 204 548 L242 350 L214 690 Q400 716 586 690 L558 350 L596 548 Q644 548 678 520 L624 230 Q610 172 562 150 L482 120 L400 330 Z';
    return (
      `<path d="M318 118 Q400 150 482 118 L400 340 Z" fill="${shade(c, 0.66)}"/>` +
      solid(body, c) +
      within(
        'waffle',
        body,
        repeat(26, (index) =>
          line(
            `M${110 + index * 23} 100 V720 M100 ${110 + index * 23} H700`,
            shade(c, 0.86),
            3,
            'opacity=".6"',
          ),
        ),
      ) +
      line('M320 122 L412 360 L420 700 M480 122 L404 326', shade(c, 0.8), 30) +
      line('M320 122 L412 360 L420 700 M480 122 L404 326', shade(c, 1.08), 22) +
      solid('M236 396 Q400 420 564 396 L566 436 Q400 460 234 436 Z', shade(c, 0.94)) +
      line('M380 428 Q340 500 350 580 M396 430 Q410 500 394 590', shade(c, 0.88), 18) +
      line('M270 500 h90 v96 h-90 z M450 500 h90 v96 h-90 z', shade(c, 0.8), 5)
    );
  },
};

export const bedding: Shape = {
  draw: (c) =>
    ground(400, 660, 300, 26) +
    solid(
      'M130 470 Q126 430 170 430 H630 Q674 430 670 470 L676 610 Q676 652 630 652 H170 Q124 652 124 610 Z',
      c,
    ) +
    fold('M140 520 Q400 546 664 516 M140 580 Q400 610 664 578', c, 18) +
    solid('M150 350 Q150 316 186 316 H614 Q650 316 650 350 V440 H150 Z', shade(c, 1.2)) +
    fold('M160 400 Q400 420 640 396', c, 14) +
    solid(
      'M170 250 Q180 210 240 214 Q400 196 560 214 Q620 210 630 250 Q648 300 610 318 Q400 336 190 318 Q152 300 170 250 Z',
      shade(c, 1.45),
    ) +
    fold('M200 240 Q260 270 280 300 M600 240 Q540 270 520 300', c, 14),
};

/**
 * The remainders scatter the bubbles without randomness: index 3 gives 111 % 90 = 21, 183 % 130 =
 * 53 and 21 % 18 = 3, so a circle at (641, 507) with radius 13.
 */
export const soap: Shape = {
  draw: () =>
    ground(400, 610, 250) +
    solid(
      'M190 430 Q190 400 220 396 L560 396 Q600 398 600 430 V560 Q600 600 560 600 H230 Q190 600 190 560 Z',
      '#a9b479',
    ) +
    solid('M300 396 H480 V600 H300 Z', '#f3ead6') +
    line('M330 470 H450 M346 500 H434 M360 530 H420', '#7d7350', 6) +
    `<g transform="rotate(-8 400 300)">` +
    solid(
      'M230 250 Q230 216 266 216 H560 Q596 216 596 250 V356 Q596 392 560 392 H266 Q230 392 230 356 Z',
      '#bcc68e',
    ) +
    line('M290 270 H536 V340 H290 Z', '#98a468', 6) +
    `</g>` +
    repeat(
      7,
      (index) =>
        `<circle cx="${620 + ((index * 37) % 90)}" cy="${560 - ((index * 61) % 130)}" r="${10 + ((index * 7) % 18)}" fill="#fff" opacity=".55" stroke="#c9d6d3" stroke-width="3"/>`,
    ),
};

export const warmBottle: Shape = {
  lies: true,
  // The knit marks need no clipping, since they span x 238 to 562 and y 320 to 676, inside the
  // body.
  draw: (c) =>
    solid('M350 110 H450 V190 H350 Z', '#b4552f') +
    solid('M330 96 H470 V128 H330 Z', '#97452a') +
    solid(
      'M340 180 H460 Q470 240 540 260 Q590 280 590 350 V640 Q590 700 530 700 H270 Q210 700 210 640 V350 Q210 280 260 260 Q330 240 340 180 Z',
      c,
    ) +
    repeat(9, (column) =>
      repeat(11, (row) =>
        line(
          `M${238 + column * 38} ${320 + row * 34} l10 16 l10 -16`,
          shade(c, 0.8),
          6,
          'opacity=".8"',
        ),
      ),
    ) +
    repeat(7, (index) => line(`M${348 + index * 17} 186 v60`, shade(c, 0.78), 6)) +
    `<path d="M400 470 q-56 -56 -84 -8 q-10 44 84 104 q94 -60 84 -104 q-28 -48 -84 8" fill="#c8543f" opacity=".9"/>`,
};
