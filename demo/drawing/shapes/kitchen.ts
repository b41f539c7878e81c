/*
 * Draws tableware, cookware and kitchen linen as SVG markup, painting from back to front: handles
 * and spouts go down first so that the vessel hides their roots, and lids and highlights follow.
 * carafe, pan, board and jars use fixed colours; the others take a colour through draw. Shapes
 * without a ground call set lies. Several parts refer to url(#round) or url(#soft), which must be
 * defined in the SVG that holds the markup.
 */
import { fold, ground, line, oval, placed, repeat, shade, solid, type Shape } from '../pen';

export const mug: Shape = {
  // The handle is two strokes, 40 wide and then 30 wide but 6 units higher, so along its level
  // runs 11 units of the darker tone stay visible underneath. Rim, inner wall and drink are ovals
  // whose half-widths shrink from 184 to 166 to 154, so parts of the outer ones still show.
  draw: (c) =>
    ground(390, 640, 200) +
    line('M556 340 h36 a98 98 0 0 1 0 196 h-46', shade(c, 0.78), 40) +
    line('M556 334 h36 a98 98 0 0 1 0 196 h-46', shade(c, 0.98), 30) +
    solid('M206 266 H574 L562 560 Q556 642 480 642 H300 Q224 642 218 560 Z', c) +
    `<path d="M214 470 Q270 440 330 466 T450 462 T566 474 L562 560 Q556 642 480 642 H300 Q224 642 218 560 Z" fill="${shade(c, 1.35)}" opacity=".55"/>` +
    oval(390, 266, 184, 34, shade(c, 1.2)) +
    oval(390, 270, 166, 27, shade(c, 0.6)) +
    oval(390, 276, 154, 21, '#5b3622') +
    oval(350, 272, 60, 6, '#8a5a3a', 'opacity=".7"') +
    line(
      'M340 210 q-20 -34 6 -62 t4 -56 M420 206 q-20 -30 4 -56 t4 -50',
      '#fff',
      12,
      'opacity=".45" filter="url(#soft)"',
    ),
};

const smallCup = (c: string) =>
  solid('M250 300 H550 L520 560 Q514 620 460 620 H340 Q286 620 280 560 Z', c) +
  `<path d="M284 520 Q340 500 400 516 T516 514 L520 560 Q514 620 460 620 H340 Q286 620 280 560 Z" fill="#d8b48a" opacity=".8"/>` +
  oval(400, 300, 150, 32, shade(c, 1.2)) +
  oval(400, 304, 132, 25, '#4a2a19') +
  oval(384, 302, 88, 14, '#a8713f');

export const espressoCups: Shape = {
  draw: (c) =>
    ground(400, 640, 280, 24) +
    placed(smallCup(shade(c, 1.15)), 270, 118, 0.82) +
    placed(smallCup(c), -30, 98, 0.88),
};

const speckles = (rx: number, ry: number, colour: string) =>
  repeat(34, (index) => {
    // A step of 2.4 radians is about 137.5 degrees, so consecutive dots land well apart instead of
    // in a few spokes.
    const angle = index * 2.4;
    // Runs from 0.25 to 0.94, which keeps dots off the centre and, with plates passing 250, within
    // 235 of it, inside the plate's radius of 270. Index 1 gives 0.25 + 0.37 = 0.62, or 155 units.
    const far = 0.25 + ((index * 37) % 70) / 100;
    const [x, y] = [400 + Math.cos(angle) * rx * far, 400 + Math.sin(angle) * ry * far];
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${2 + (index % 3)}" fill="${colour}" opacity=".45"/>`;
  });

export const plates: Shape = {
  lies: true,
  draw: (c) => {
    // Built once and placed twice, so both plates carry the same speckles; the second covers part
    // of the first.
    const plate =
      `<circle cx="400" cy="400" r="270" fill="${c}"/><circle cx="400" cy="400" r="270" fill="url(#round)" opacity=".7"/>` +
      `<circle cx="400" cy="400" r="196" fill="${shade(c, 1.1)}" stroke="${shade(c, 0.84)}" stroke-width="7"/>` +
      speckles(250, 250, '#6b5a48') +
      line('M400 134 A266 266 0 0 1 666 400', '#fff', 6, 'opacity=".6"');
    return placed(plate, 120, 96, 0.92) + placed(plate, -30, -16, 0.92);
  },
};

export const bowl: Shape = {
  // The dark oval is the opening, the fruit goes on it, and the front wall follows. The wall's
  // edge dips to y 418 and hides the bottom of the oval, which reaches 426.
  draw: (c) =>
    ground(400, 640, 210) +
    oval(400, 366, 270, 60, shade(c, 0.62)) +
    `<circle cx="330" cy="330" r="62" fill="#f0c53e"/><circle cx="330" cy="330" r="62" fill="url(#round)"/><circle cx="446" cy="322" r="66" fill="#efbf35"/><circle cx="446" cy="322" r="66" fill="url(#round)"/><circle cx="390" cy="290" r="58" fill="#f5cf52"/><circle cx="390" cy="290" r="58" fill="url(#round)"/>` +
    line('M380 236 q20 -30 56 -26', '#5f7f4e', 12) +
    solid('M130 366 Q400 470 670 366 Q650 560 500 620 H300 Q150 560 130 366 Z', c) +
    solid('M310 612 H490 L476 650 H324 Z', shade(c, 0.86)) +
    line('M132 370 Q400 474 668 370', shade(c, 1.4), 8) +
    fold('M180 470 Q400 560 620 470', c, 14),
};

export const teapot: Shape = {
  draw: (c) =>
    ground(400, 654, 230) +
    line('M260 330 C200 120 600 120 540 330', '#a9824a', 20) +
    solid('M560 420 Q640 400 668 310 L716 322 Q690 500 570 540 Z', shade(c, 0.92)) +
    solid(
      'M190 470 Q190 330 400 322 Q610 330 610 470 Q610 650 400 656 Q190 650 190 470 Z',
      c,
      'round',
    ) +
    solid('M300 334 Q400 286 500 334 Q400 372 300 334 Z', shade(c, 1.12)) +
    `<circle cx="400" cy="292" r="22" fill="${shade(c, 0.8)}"/><circle cx="400" cy="292" r="22" fill="url(#round)"/>` +
    line('M206 520 Q400 590 594 520', shade(c, 1.4), 6, 'opacity=".6"'),
};

export const carafe: Shape = {
  // The layers are translucent, so each one tints what lies beneath and their order affects the
  // colour. The water's surface has a half-width of 154, half the span from 246 to 554, and sits
  // at y 500 where the water begins.
  draw: () =>
    ground(400, 690, 150) +
    `<path d="M340 250 H460 V330 Q560 400 560 540 V650 Q560 690 520 690 H280 Q240 690 240 650 V540 Q240 400 340 330 Z" fill="#cfe2da" opacity=".75"/>` +
    `<path d="M246 500 H554 V650 Q554 684 520 684 H280 Q246 684 246 650 Z" fill="#9fc6c4" opacity=".8"/>` +
    oval(400, 500, 154, 18, '#c4dfdc', 'opacity=".9"') +
    `<path d="M318 130 H482 L470 268 H330 Z" fill="#d7e8e1" opacity=".9" stroke="#a9c8bd" stroke-width="4"/>` +
    line(
      'M340 250 V330 Q240 400 240 540 V650 Q240 690 280 690 H520 Q560 690 560 650 V540 Q560 400 460 330 V250',
      '#a9c8bd',
      5,
    ) +
    line('M280 480 V640 M300 430 Q284 450 282 462 M346 150 L352 246', '#fff', 14, 'opacity=".75"'),
};

export const kettle: Shape = {
  draw: (c) =>
    ground(400, 650, 240) +
    line('M250 330 C250 130 550 130 550 330', '#3a3836', 22) +
    line('M320 176 Q400 140 480 176', '#a9703f', 32) +
    solid('M570 470 Q660 430 690 330 L724 340 Q716 520 590 580 Z', shade(c, 0.9)) +
    solid(
      'M180 560 Q180 330 400 324 Q620 330 620 560 Q620 652 560 654 H240 Q180 652 180 560 Z',
      c,
    ) +
    line('M184 600 Q400 640 616 600', '#3a3836', 8) +
    solid('M310 330 Q400 280 490 330 Q400 356 310 330 Z', shade(c, 1.2)) +
    `<circle cx="400" cy="290" r="20" fill="#3a3836"/>` +
    line('M230 430 Q250 380 310 366', '#fff', 18, 'opacity=".5"'),
};

export const pan: Shape = {
  lies: true,
  // The egg stays outside the rotated group, so its coordinates must allow for the turn: rotating
  // the pan's centre (360, 400) by -38 degrees about (400, 400) puts it near (368, 425).
  draw: () =>
    `<g transform="rotate(-38 400 400)">` +
    solid('M590 362 H760 Q790 400 760 438 H590 Z', '#3b3a3a') +
    oval(752, 400, 12, 12, '#d9d2c6') +
    `<circle cx="360" cy="400" r="262" fill="#3b3a3a"/><circle cx="360" cy="400" r="262" fill="url(#round)" opacity=".8"/><circle cx="360" cy="400" r="222" fill="#2b2a2a"/>` +
    line('M170 330 A204 204 0 0 1 300 206', '#fff', 10, 'opacity=".25"') +
    `</g>` +
    `<path d="M250 400 Q240 300 340 300 Q400 260 450 320 Q540 350 500 430 Q500 520 400 500 Q290 520 250 400 Z" fill="#fdf8ec"/><circle cx="386" cy="398" r="52" fill="#f3b93a"/><circle cx="386" cy="398" r="52" fill="url(#round)"/>`,
};

export const board: Shape = {
  lies: true,
  draw: () =>
    `<g transform="rotate(12 400 400)">` +
    solid(
      'M230 240 Q230 200 270 200 H350 Q360 110 400 110 Q440 110 450 200 H530 Q570 200 570 240 V650 Q570 690 530 690 H270 Q230 690 230 650 Z',
      '#c9965c',
    ) +
    repeat(7, (index) =>
      line(
        `M${262 + index * 46} 214 q${index % 2 ? 14 : -10} 230 ${index % 2 ? -4 : 6} 460`,
        '#a87440',
        4,
        'opacity=".5"',
      ),
    ) +
    line('M262 236 H538 V656 H262 Z', '#a87440', 8, 'opacity=".7"') +
    oval(400, 158, 17, 17, '#efe6da') +
    `</g>` +
    `<circle cx="340" cy="470" r="58" fill="#c8452f"/><circle cx="340" cy="470" r="58" fill="url(#round)"/><circle cx="450" cy="540" r="48" fill="#d2543a"/><circle cx="450" cy="540" r="48" fill="url(#round)"/>` +
    line('M320 420 l20 14 l22 -16 M340 434 v-22 M436 498 l14 12 l16 -14', '#4f7242', 8),
};

const jar = (height: number, filling: string, level: number) => {
  // Measures up from a base at y 660, so jars of different heights stand on one line. With height
  // 380 and level 290 the glass starts at 280 and the filling at 370. level must stay below
  // height, or the filling would rise past the glass.
  const top = 660 - height;
  return (
    `<path d="M20 ${top} H180 V640 Q180 660 160 660 H40 Q20 660 20 640 Z" fill="#e3ebe6" opacity=".8"/>` +
    `<path d="M26 ${660 - level} Q100 ${650 - level} 174 ${660 - level} V638 Q174 654 158 654 H42 Q26 654 26 638 Z" fill="${filling}"/>` +
    line(`M20 ${top} V640 Q20 660 40 660 H160 Q180 660 180 640 V${top}`, '#b9c9c1', 5) +
    solid(`M10 ${top - 36} H190 V${top + 4} H10 Z`, '#c49a68') +
    line(`M44 ${top + 30} V620`, '#fff', 12, 'opacity=".7"')
  );
};

export const jars: Shape = {
  draw: () =>
    ground(400, 662, 290, 24) +
    placed(jar(380, '#b2663c', 290), 100, 0) +
    placed(jar(280, '#dcb24d', 180), 304, 0) +
    placed(jar(200, '#6f7d4c', 120), 508, 0),
};

/**
 * The middle stripe of each group of three is the wide one: 18 against 8 at the bottom, 14 against
 * 6 at the top.
 */
const hungTowel = (c: string) =>
  solid('M240 150 H560 V650 Q480 668 400 652 Q320 668 240 650 Z', '#f2ecdf') +
  repeat(3, (index) =>
    line(
      `M244 ${520 + index * 34} Q400 ${530 + index * 34} 556 ${520 + index * 34}`,
      c,
      index === 1 ? 18 : 8,
    ),
  ) +
  repeat(3, (index) => line(`M244 ${190 + index * 24} H556`, c, index === 1 ? 14 : 6));

export const teaTowel: Shape = {
  lies: true,
  draw: (c) =>
    line('M400 150 q-30 -60 0 -66 q30 6 0 66', c, 8) +
    hungTowel(c) +
    fold('M320 200 Q330 420 310 640 M470 200 Q460 420 486 640', '#b8ae9a', 18),
};

export const apron: Shape = {
  lies: true,
  // The neck strap and waist ties go first, so the bib, whose top is at y 160, hides the strap's
  // ends at 170. One vertical line from the pocket's top at 430 to its curved bottom near 572
  // divides it in two.
  draw: (c) =>
    line('M320 170 Q330 70 400 70 Q470 70 480 170', shade(c, 0.8), 16) +
    line('M210 380 Q120 400 110 470 M590 380 Q680 400 690 470', shade(c, 0.8), 14) +
    solid(
      'M310 160 H490 Q500 320 600 370 L610 680 Q400 706 190 680 L200 370 Q300 320 310 160 Z',
      c,
    ) +
    fold('M300 420 Q290 560 270 680 M500 420 Q510 560 530 680', c, 18) +
    line('M290 430 H510 V560 Q400 584 290 560 Z M400 430 V574', shade(c, 0.74), 5) +
    line('M312 180 Q400 192 488 180', shade(c, 0.78), 4),
};
