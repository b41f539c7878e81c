/*
 * Stationery, gifts and toy blocks are drawn here as SVG strings, with the pieces in painting
 * order. Tilted things turn inside their own markup, while put in studio.ts wraps the cast filter
 * around the outside, so the shadow falls the same way whatever the tilt. Several of the shapes
 * have fixed colours and ignore the one that is passed in.
 */
import { ground, line, shade, solid, type Shape } from '../pen';

export const notebook: Shape = {
  lies: true,
  // The pages lie under the cover and reach 8 units past it at the right and the bottom. The
  // ribbon runs down to 700, is notched there and goes back up to the cover's edge at 656.
  draw: (c) =>
    `<g transform="rotate(-8 400 400)">` +
    `<path d="M238 150 H592 V664 H238 Z" fill="#f5efe2"/>` +
    line('M586 160 V656 M580 160 V656', '#d8cdb8', 2) +
    solid('M220 140 H570 Q584 140 584 154 V642 Q584 656 570 656 H220 Z', c) +
    `<path d="M220 140 H258 V656 H220 Z" fill="${shade(c, 0.74)}"/>` +
    `<rect x="340" y="250" width="160" height="84" rx="4" fill="#fbf6ea"/>` +
    line('M364 280 H476 M380 304 H460', '#8a7f6c', 5) +
    line('M520 140 V700 l-12 -18 l-12 18 V656', '#a9583a', 10) +
    `</g>`,
};

export const present: Shape = {
  // The lid overlaps the box by 8 units and is 20 wider on each side. The band is painted after
  // both, so that it crosses the joint unbroken.
  draw: (c) =>
    ground(400, 660, 220, 24) +
    solid('M210 380 H590 V640 Q590 660 570 660 H230 Q210 660 210 640 Z', c) +
    solid('M190 310 H610 V388 H190 Z', shade(c, 1.15)) +
    `<path d="M374 310 H426 V660 H374 Z" fill="#a9583a"/>` +
    solid(
      'M400 310 C330 180 220 210 260 280 Q300 316 400 310 C500 316 540 316 540 280 C580 210 470 180 400 310 Z',
      '#b8653f',
    ),
};

export const giftCard: Shape = {
  lies: true,
  draw: () =>
    `<g transform="rotate(-9 400 400)">` +
    `<path d="M150 260 H690 V620 H150 Z" fill="#e9dfcb"/>` +
    solid(
      'M130 230 Q130 210 150 210 H650 Q670 210 670 230 V560 Q670 580 650 580 H150 Q130 580 130 560 Z',
      '#2f5d50',
    ) +
    `<path d="M400 500 V300 M400 430 q-66 -10 -78 -76 q72 4 78 76 M400 390 q66 -10 78 -76 q-72 4 -78 76 M400 330 q-30 -30 0 -74 q30 44 0 74" fill="#e5c98f" stroke="#e5c98f" stroke-width="8"/>` +
    line('M170 530 H290', '#e5c98f', 8) +
    `</g>`,
};

export const pen: Shape = {
  lies: true,
  // The written line stays outside the turned group. The pen is drawn level and then turned by -40
  // degrees about the middle, which brings its tip from 84, 400 to about 158, 603, close to where
  // the line begins.
  draw: () =>
    line('M150 620 Q260 560 330 610 T520 600', '#2d3d5a', 7) +
    `<g transform="rotate(-40 400 400)">` +
    solid('M190 366 H640 Q668 366 668 400 Q668 434 640 434 H190 Z', '#cfa452') +
    solid('M190 366 V434 L96 406 V394 Z', '#b98d3d') +
    `<path d="M112 396 L84 400 L112 404 Z" fill="#3b352e"/><path d="M190 372 H660" stroke="#fff" stroke-width="10" opacity=".5"/>` +
    line('M480 366 V434 M494 366 V434', '#8f6a28', 5) +
    line('M640 362 H520', '#8f6a28', 12) +
    `</g>`,
};

/**
 * The given corner is the top left of the front face. The top and side faces go 34 to the right
 * and 30 up, so a block of 120 takes up 154 by 150 units.
 */
const block = (x: number, y: number, colour: string, width = 120, height = 120) =>
  solid(`M${x} ${y} H${x + width} V${y + height} H${x} Z`, colour) +
  `<path d="M${x} ${y} l34 -30 h${width} l-34 30 z" fill="${shade(colour, 1.35)}"/><path d="M${x + width} ${y} l34 -30 v${height} l-34 30 z" fill="${shade(colour, 0.7)}"/>`;

export const blocks: Shape = {
  // The order matters: each block covers the side face of its left neighbour, and each row covers
  // the top faces below it. Rows are 120 apart, the height of a block.
  draw: () =>
    ground(410, 680, 270) +
    block(180, 560, '#a9583a') +
    block(310, 560, '#e0bb76') +
    block(440, 560, '#4f8068') +
    block(240, 440, '#2f7177') +
    block(370, 440, '#dc8f7c') +
    block(306, 320, '#d9a13a') +
    `<path d="M306 320 L366 220 L426 320 Z" fill="#7b3038"/><path d="M366 220 L400 196 L460 290 L426 320 Z" fill="#5c2229"/>`,
};

/**
 * The card is drawn from its own corner at 0, 0, so the rotation its caller gives turns it about
 * that corner before it is moved into place.
 */
const card = (paper: string, leaf: string) =>
  `<rect x="0" y="0" width="250" height="340" rx="6" fill="${paper}"/><path d="M125 290 V90 M125 210 q-60 -14 -72 -74 q66 4 72 74 M125 170 q60 -14 72 -74 q-66 4 -72 74 M125 110 q-24 -26 0 -60 q24 34 0 60" fill="${leaf}" stroke="${leaf}" stroke-width="6"/>`;

export const cards: Shape = {
  lies: true,
  draw: () =>
    `<g transform="rotate(10 400 400)"><path d="M330 330 H700 V590 H330 Z" fill="#d9c6a5"/><path d="M330 330 L515 480 L700 330" fill="none" stroke="#b99f74" stroke-width="6"/></g>` +
    `<g transform="translate(120 170) rotate(-12)">${card('#fbf6ea', '#55774b')}</g>` +
    `<g transform="translate(290 130) rotate(4)">${card('#f2ddd2', '#a9583a')}</g>`,
};
