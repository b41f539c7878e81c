/*
 * Draws garments as SVG markup, each with lies set. Folds, seams and fastenings are joined after
 * the body they sit on. Outlines kept as constants are shared between garments, or between a fill
 * and the within call that confines a pattern to it. Some garments build on others: overshirt and
 * pyjamas call shirt.draw, and pyjamas also calls chinos.draw, so a change to those shows up there
 * too. Detail coordinates are written to fit their outline and do not follow it when it moves.
 */
import { fold, line, placed, repeat, shade, solid, within, type Shape } from '../pen';

/**
 * Spaces the buttons evenly, with the first on from and the last on to. For the shirt, 262 to 630
 * with 6 buttons gives steps of 368 / 5 = 73.6. count must be at least 2: with 1 the division by
 * zero turns the position into NaN.
 */
const buttons = (x: number, from: number, to: number, count: number, colour: string) =>
  repeat(
    count,
    (index) =>
      `<circle cx="${x}" cy="${from + ((to - from) / (count - 1)) * index}" r="6" fill="#fbf8f1" stroke="${shade(colour, 0.6)}" stroke-width="2"/>`,
  );

const shirtBody =
  'M318 150 Q400 196 482 150 L566 186 Q612 206 626 262 L676 560 Q640 584 596 584 L566 360 L572 664 Q400 690 228 664 L234 360 L204 584 Q160 584 124 560 L174 262 Q188 206 234 186 Z';

const teeBody =
  'M310 156 Q400 226 490 156 L572 186 Q612 204 636 254 L690 380 L596 424 L566 372 L572 656 Q400 676 228 656 L234 372 L204 424 L110 380 L164 254 Q188 204 228 186 Z';

export const shirt: Shape = {
  lies: true,
  draw: (c) =>
    solid(shirtBody, c) +
    fold(
      'M300 420 Q330 520 300 650 M500 380 Q476 500 506 640 M188 330 Q196 440 176 550 M612 330 Q604 440 626 550',
      c,
      16,
    ) +
    line('M234 360 Q240 290 226 226 M566 360 Q560 290 574 226', shade(c, 0.76), 4) +
    `<path d="M322 148 Q400 190 478 148 L470 132 Q400 160 330 132 Z" fill="${shade(c, 0.62)}"/>` +
    `<path d="M330 130 L312 152 L356 244 L400 186 L444 244 L488 152 L470 130 L400 186 Z" fill="${shade(c, 1.14)}" stroke="${shade(c, 0.8)}" stroke-width="3" stroke-linejoin="round"/>` +
    line('M388 200 V676 M414 200 V676', shade(c, 0.84), 3) +
    buttons(401, 262, 630, 6, c) +
    line('M462 300 h78 v70 l-39 20 l-39 -20 z', shade(c, 0.78), 4) +
    line(
      'M130 536 Q166 560 208 560 M670 536 Q634 560 592 560 M230 648 Q400 672 570 648',
      shade(c, 0.78),
      3,
    ),
};

export const tee: Shape = {
  lies: true,
  // The inside of the neck goes down before the body. At x 400 it spans y 176 to 213 and the body
  // begins at 191, so only the upper part shows, as the back of the neckline.
  draw: (c) =>
    `<path d="M310 156 Q400 196 490 156 L484 176 Q400 250 316 176 Z" fill="${shade(c, 0.66)}"/>` +
    solid(teeBody, c) +
    fold('M290 430 Q330 540 296 640 M520 400 Q480 520 520 640 M400 480 Q412 560 398 650', c, 16) +
    line('M310 158 Q400 228 490 158', shade(c, 0.8), 13) +
    line('M234 372 Q240 290 226 222 M566 372 Q560 290 574 222', shade(c, 0.8), 4) +
    line(
      'M122 372 L208 412 M678 372 L592 412 M232 640 Q400 660 568 640',
      shade(c, 0.84),
      3,
      'stroke-dasharray="9 5"',
    ),
};

/** Sleeves, a straight body and a neck, for everything that is pulled over the head. */
const jumperBody =
  'M316 150 Q400 206 484 150 L562 182 Q610 202 626 258 L684 566 Q650 592 602 592 L566 372 L574 662 Q400 688 226 662 L234 372 L198 592 Q150 592 116 566 L174 258 Q190 202 238 182 Z';

const ribs = (colour: string) =>
  line('M118 548 L196 572 M682 548 L604 572 M228 632 Q400 658 572 632', shade(colour, 0.8), 3) +
  repeat(22, (index) => {
    const x = 238 + index * 15.4;
    // Half a sine wave across the hem, from x 228 to 572, so that the ribs follow its curve. It
    // gives 1 at the first rib, x 238, and 14 near the middle, where the rib starts at y 650.
    const sag = Math.round(14 * Math.sin(((x - 228) / 344) * Math.PI));
    return line(`M${x} ${636 + sag} v26`, shade(colour, 0.84), 3);
  });

export const jumper: Shape = {
  lies: true,
  draw: (c) =>
    solid(jumperBody, c) +
    repeat(7, (index) => {
      // Each t segment mirrors the control point of the one before, so a single q of 24 units
      // continues as an alternating wave. Thirteen segments carry it from x 250 to 562.
      const y = 300 + index * 44;
      return line(
        `M250 ${y} q12 16 24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0 t24 0`,
        shade(c, 0.9),
        4,
      );
    }) +
    fold('M234 372 Q240 290 226 222 M566 372 Q560 290 574 222', c, 12) +
    ribs(c) +
    `<path d="M316 150 Q400 206 484 150 L474 122 Q400 152 326 122 Z" fill="${shade(c, 0.62)}"/>` +
    line('M318 146 Q400 200 482 146', shade(c, 1.14), 22) +
    line('M322 138 Q400 188 478 138', shade(c, 0.86), 3),
};

export const cardigan: Shape = {
  lies: true,
  // The front edge is stroked twice along one path, 22 wide and then 14, which leaves a border of
  // 4 on each side. The two path strings must stay the same for that border to be even.
  draw: (c) =>
    solid(jumperBody, c) +
    `<path d="M318 150 L400 420 L482 150 L470 130 Q400 158 330 130 Z" fill="#efe9dd"/>` +
    line('M322 146 L400 416 V680 M478 146 L400 416', shade(c, 0.76), 22) +
    line('M322 146 L400 416 V680 M478 146 L400 416', shade(c, 1.1), 14) +
    fold('M300 420 Q320 530 296 650 M520 420 Q490 530 510 650', c, 16) +
    fold('M234 372 Q240 290 226 222 M566 372 Q560 290 574 222', c, 12) +
    buttons(400, 450, 650, 5, c) +
    ribs(c) +
    line('M262 520 h90 v80 M448 600 v-80 h90', shade(c, 0.8), 4),
};

export const bretonTop: Shape = {
  lies: true,
  // Here the colour goes to the stripes and neckline while the body stays a fixed cream. Stripes
  // run from x 90 to 710, past the sleeves, so within has to trim them.
  draw: (c) =>
    solid(jumperBody, '#f3ede0') +
    within(
      'stripes',
      jumperBody,
      repeat(13, (index) =>
        line(`M90 ${262 + index * 32} Q400 ${282 + index * 32} 710 ${262 + index * 32}`, c, 11),
      ),
    ) +
    fold('M300 420 Q330 530 300 650 M510 400 Q480 520 514 640', '#b8ae9a', 16) +
    fold('M234 372 Q240 290 226 222 M566 372 Q560 290 574 222', '#b8ae9a', 12) +
    line('M316 150 Q400 206 484 150', c, 12),
};

export const overshirt: Shape = {
  lies: true,
  draw: (c) =>
    shirt.draw(c) +
    `<g fill="${c}" stroke="#e3c48f" stroke-width="4" stroke-linejoin="round">
      <path d="M270 300 h92 v86 l-46 22 l-46 -22 z"/><path d="M446 300 h92 v86 l-46 22 l-46 -22 z"/>
      <path d="M266 292 h100 v34 l-50 14 l-50 -14 z"/><path d="M442 292 h100 v34 l-50 14 l-50 -14 z"/></g>` +
    line(
      'M240 640 Q400 664 560 640 M234 360 Q240 290 226 226 M566 360 Q560 290 574 226',
      '#e3c48f',
      3,
      'stroke-dasharray="8 5"',
    ),
};

/**
 * The waist is fixed and wide only moves the hem: the outer corner by the full amount and the
 * inner by a third, both away from the centre. At 0 a hem is 548 - 432 = 116 across; at 56 it is
 * 604 - 450.7, about 153.
 */
const trouserLegs = (wide: number) =>
  `M276 130 H524 L${548 + wide} 684 Q${480 + wide} 700 ${432 + wide / 3} 688 L404 330 H396 L${368 - wide / 3} 688 Q${320 - wide} 700 ${252 - wide} 684 Z`;

/**
 * Returns a Shape that remembers wide. Creases and hem stitching repeat the offsets used in
 * trouserLegs, so both must change together for the stitches to stay on the hem.
 */
const trousers = (wide: number): Shape => ({
  lies: true,
  draw: (c) =>
    solid(trouserLegs(wide), c) +
    fold(`M330 220 Q316 450 ${316 - wide} 670 M470 220 Q484 450 ${484 + wide} 670`, c, 14) +
    solid('M272 116 H528 L530 158 H270 Z', shade(c, 0.92)) +
    line('M400 158 V330 M400 158 Q430 200 426 260 L402 300', shade(c, 0.74), 4) +
    line('M278 166 Q286 226 330 240 M522 166 Q514 226 470 240', shade(c, 0.74), 5) +
    repeat(5, (index) => line(`M${300 + index * 50} 110 v54`, shade(c, 0.8), 9)) +
    `<circle cx="408" cy="137" r="8" fill="#f7f2e8" stroke="${shade(c, 0.6)}" stroke-width="2"/>` +
    line(
      `M${256 - wide} 664 Q${320 - wide} 680 ${369 - wide / 3} 670 M${544 + wide} 664 Q${480 + wide} 680 ${431 + wide / 3} 670`,
      shade(c, 0.8),
      3,
      'stroke-dasharray="9 5"',
    ),
});
export const chinos = trousers(0);
export const wideTrousers = trousers(56);

export const wrapDress: Shape = {
  lies: true,
  draw: (c) =>
    `<path d="M330 120 Q400 160 470 120 L440 260 H360 Z" fill="${shade(c, 0.6)}"/>` +
    solid(
      'M318 112 L236 148 Q196 190 176 300 L250 326 L282 270 L300 380 Q240 540 190 690 Q400 724 610 690 Q560 540 500 380 L518 270 L550 326 L624 300 Q604 190 564 148 L482 112 Q460 220 396 300 Q340 220 318 112 Z',
      c,
    ) +
    line('M482 112 Q456 240 310 374', shade(c, 0.76), 6) +
    fold('M340 430 Q300 560 270 690 M420 430 Q424 560 410 700 M474 430 Q520 560 550 680', c, 18) +
    solid('M298 366 Q400 390 502 366 L504 402 Q400 424 296 402 Z', shade(c, 0.86)) +
    line('M320 398 Q290 450 300 520 M326 398 Q330 460 350 510', shade(c, 0.8), 14) +
    within(
      'skirt',
      'M300 420 H500 Q560 540 596 676 Q400 704 204 676 Q240 540 300 420 Z',
      repeat(30, (index) => {
        // Takes the fractional parts of two multiples to scatter dots repeatably over x 200 to 600
        // and y 430 to 680. Index 2 gives 0.51 and 0.14, so (404, 465). The skirt is narrower than
        // this near the waist, and within cuts off the rest.
        const [x, y] = [200 + 400 * ((index * 0.755) % 1), 430 + 250 * ((index * 0.57) % 1)];
        return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="5" fill="#fff" opacity=".5"/>`;
      }),
    ),
};

export const pinafore: Shape = {
  lies: true,
  draw: (c) =>
    line('M300 290 L322 110 M500 290 L478 110', shade(c, 0.84), 30) +
    solid('M284 262 H516 L530 400 Q590 560 610 690 Q400 716 190 690 Q210 560 270 400 Z', c) +
    fold('M320 430 Q280 580 270 690 M400 430 V700 M480 430 Q520 580 530 690', c, 18) +
    line('M272 400 Q400 420 528 400', shade(c, 0.78), 5) +
    line('M250 450 h96 v100 q-48 26 -96 0 z M454 450 h96 v100 q-48 26 -96 0 z', shade(c, 0.76), 5) +
    `<circle cx="302" cy="286" r="10" fill="#e9d7b4"/><circle cx="498" cy="286" r="10" fill="#e9d7b4"/>`,
};

export const skirt: Shape = {
  lies: true,
  draw: (c) =>
    solid('M286 190 H514 L650 650 Q400 690 150 650 Z', c) +
    repeat(9, (index) => {
      // Pleats fan out from 200 units at the waist to 424 at the hem. Their tops at y 230 are
      // hidden by the waistband, which reaches 232 and is joined last.
      const [top, low] = [300 + index * 25, 188 + index * 53];
      return (
        line(`M${top} 230 L${low} ${662 - Math.abs(index - 4) * 4}`, shade(c, 0.74), 4) +
        `<path d="M${top} 230 L${low} 660 L${low + 22} 660 Z" fill="#000" opacity=".09"/>`
      );
    }) +
    solid('M280 166 H520 L524 232 H276 Z', shade(c, 0.88)),
};

export const rainJacket: Shape = {
  lies: true,
  draw: (c) =>
    solid(
      'M300 176 Q290 70 400 66 Q510 70 500 176 Q480 214 400 216 Q320 214 300 176 Z',
      shade(c, 0.88),
    ) +
    `<path d="M330 180 Q322 106 400 104 Q478 106 470 180 Q440 200 400 200 Q360 200 330 180 Z" fill="${shade(c, 0.5)}"/>` +
    solid(
      'M300 166 Q400 232 500 166 L566 190 Q612 208 628 262 L676 566 Q642 590 598 590 L566 380 L580 680 Q400 704 220 680 L234 380 L202 590 Q158 590 124 566 L172 262 Q188 208 234 190 Z',
      c,
    ) +
    fold('M300 430 Q320 550 290 670 M510 430 Q486 550 516 670', c, 16) +
    line('M400 216 V692', '#f3efe6', 9) +
    line('M400 216 V692', shade(c, 0.6), 3) +
    line('M256 470 L352 450 M544 470 L448 450', shade(c, 0.68), 10) +
    line('M234 380 Q240 290 226 226 M566 380 Q560 290 574 226', shade(c, 0.78), 5) +
    line('M352 206 q-10 60 -2 96 M448 206 q10 60 2 96', '#f7f2e6', 6),
};

const vestBody =
  'M318 130 Q400 176 482 130 L556 160 Q536 250 570 330 L586 676 Q400 700 214 676 L230 330 Q264 250 244 160 Z';

export const vest: Shape = {
  lies: true,
  draw: (c) =>
    solid(vestBody, c) +
    within(
      'quilting',
      vestBody,
      repeat(7, (index) => {
        const y = 236 + index * 64;
        return (
          line(`M200 ${y} Q400 ${y + 26} 600 ${y}`, shade(c, 0.7), 5) +
          fold(`M200 ${y + 14} Q400 ${y + 40} 600 ${y + 14}`, c, 14)
        );
      }),
    ) +
    solid('M322 96 Q400 128 478 96 L486 150 Q400 196 314 150 Z', shade(c, 1.1)) +
    line('M400 170 V690', '#cfc6b5', 8),
};

export const pyjamas: Shape = {
  lies: true,
  draw: (c) => {
    const top =
      shirt.draw(c) +
      line(
        'M356 244 L400 186 L444 244 M388 200 V676 M130 536 Q166 560 208 560 M670 536 Q634 560 592 560 M462 300 h78',
        '#fff',
        7,
      );
    // The hem piping is written for chinos, where wide is 0: 256, 369, 431 and 544 match its
    // stitching. It is joined before placed is called so that it shrinks and turns with the
    // trousers. The top follows and overlaps them.
    return (
      placed(
        chinos.draw(c) + line('M256 664 Q320 680 369 670 M544 664 Q480 680 431 670', '#fff', 7),
        300,
        190,
        0.72,
        8,
      ) + placed(top, 20, 30, 0.74, -6)
    );
  },
};
