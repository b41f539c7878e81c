/*
 * The shop's own pictures are made here as complete SVG documents, looked up by name. Each entry
 * is a function, so nothing is drawn until it is called, and a caller has to await the result
 * because the wordmark is made asynchronously. Most of the leaf pictures share one leaf and its
 * veins, which are drawn about the origin and then moved, turned and scaled. The wordmark alone
 * needs sharp and a font file; the rest is plain string building.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { line, repeat } from './pen';

/**
 * The leaf is centred on 0, 0 and reaches from y -150 to 150. The transforms around it rely on
 * this, as they turn and scale about its middle.
 */
const leaf = (colour: string) =>
  `<path d="M0 150 C-128 96 -150 -36 0 -150 C150 -36 128 96 0 150 Z" fill="${colour}"/>`;
/**
 * The middle vein starts at y 190, 40 below the leaf, and so forms the stalk as well.
 */
const veins = (colour: string) =>
  line('M0 190 V-96', colour, 13) +
  repeat(3, (index) => {
    // The pairs start at y 76, 14 and -48. Their reach shrinks from 64 to 50 and 36 while the rise
    // stays 50, so they grow steeper towards the tip.
    const y = 76 - index * 62;
    return line(`M0 ${y} l${64 - index * 14} -50 M0 ${y} l${-64 + index * 14} -50`, colour, 9);
  });

/** The shop's mark: the leaf of a linden tree. */
const mark = (x: number, y: number, scale: number, colour: string, under: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(14)">${leaf(colour)}${veins(under)}</g>`;

/**
 * The view box equals the size, so one unit is one pixel. The inner markup goes in as it is and
 * must already be valid SVG.
 */
const svg = (width: number, height: number, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${inside}</svg>`;

/** The shop's name in its own letters, as a picture that other pictures can hold. */
const lettering = async (height: number, colour: string) => {
  // The path is resolved from this module's folder and not from the working directory, so the font
  // has to keep its place relative to it.
  const fontfile = join(__dirname, '..', 'pictures', 'fonts', 'bricolage-grotesque-700.ttf');
  // This is Pango markup, so the ampersand must be written as an entity, and the colour takes
  // effect only with the rgba option below.
  const text = `<span foreground="${colour}" letter_spacing="-500">Linden &amp; Loft</span>`;
  // The height is used as the font size; the finished picture has its own height, which is read
  // from info.
  const font = `Bricolage Grotesque Bold ${height}`;
  const letters = sharp({ text: { text, font, fontfile, rgba: true } }).png();
  const { data, info } = await letters.toBuffer({ resolveWithObject: true });
  // The letters are embedded as a data URI, so the SVG that holds them needs neither the font nor
  // another file.
  return { ...info, href: `data:image/png;base64,${data.toString('base64')}` };
};

/** Its leaf is cut through, so that it can stand on any colour. */
const wordmark = async () => {
  // This height is the measured one, not the 84 that was asked for, and the layout depends on it.
  const { href, width, height } = await lettering(84, '#3d7a65');
  // In the mask white shows and black hides, so the green rectangle appears as a leaf with
  // transparent veins. The letters start at x 98, which leaves 2 units free at the right, and are
  // centred in the height: letters 80 high would start at y 20.
  return svg(
    width + 100,
    120,
    `<mask id="cut">${mark(40, 60, 0.32, '#fff', '#000')}</mask><rect width="84" height="120" fill="#3d7a65" mask="url(#cut)"/>
    <image href="${href}" x="98" y="${(120 - height) / 2}" width="${width}" height="${height}"/>`,
  );
};

/** The badge of a loyalty tier: each one carries more leaves than the one below it. */
const badge = (colour: string, under: string, leaves: [x: number, y: number, turn: number][]) =>
  svg(
    256,
    256,
    `<circle cx="128" cy="128" r="128" fill="${under}"/>${leaves
      .map(
        ([x, y, turn]) =>
          `<g transform="translate(${x} ${y}) rotate(${turn}) scale(0.4)">${leaf(colour)}${veins(under)}</g>`,
      )
      .join('')}`,
  );

/** Small pictures that belong to the shop itself. */
export const shopPictures: Record<string, () => string | Promise<string>> = {
  'shop/wordmark': wordmark,
  'shop/icon': () =>
    svg(
      512,
      512,
      `<rect width="512" height="512" fill="#2f5d50"/>${mark(256, 244, 1.05, '#f3ead6', '#2f5d50')}`,
    ),
  'shop/garden': () =>
    svg(
      512,
      512,
      `<rect width="512" height="512" fill="#dfe9c8"/>${mark(186, 270, 0.8, '#5b7a2b', '#dfe9c8')}${mark(326, 210, 0.8, '#7e9a3f', '#dfe9c8')}`,
    ),
  'shop/harbor': () =>
    svg(
      512,
      512,
      '<rect width="512" height="512" fill="#1f3a5f"/><path d="M256 92 V330 M256 112 L392 318 H256 Z" fill="#f3ead6" stroke="#f3ead6" stroke-width="14" stroke-linejoin="round"/><path d="M108 352 H404 L360 420 H152 Z" fill="#c8603f"/>',
    ),
  'shop/kumo': () =>
    svg(
      512,
      512,
      '<rect width="512" height="512" fill="#dfe6f2"/><path d="M132 344 a68 68 0 0 1 8 -136 a104 104 0 0 1 200 -24 a82 82 0 0 1 40 160 Z" fill="#ffffff" stroke="#4a5f8c" stroke-width="16" stroke-linejoin="round"/><path d="M196 400 H316" stroke="#c9473d" stroke-width="20" stroke-linecap="round"/>',
    ),
  'shop/logo': () => svg(512, 512, mark(256, 244, 1.05, '#2f5d50', '#ffffff')),
  'shop/sticker-new': () =>
    svg(
      160,
      72,
      `<rect width="160" height="72" rx="36" fill="#a9583a"/><path d="M36 48 V24 L56 48 V24 M84 24 H68 V48 H84 M68 36 H82 M94 24 L102 48 L110 28 L118 48 L126 24" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
    ),
  'shop/tier-seed': () =>
    svg(
      256,
      256,
      `<circle cx="128" cy="128" r="128" fill="#efe4cf"/><path d="M128 62 C176 92 182 164 128 196 C74 164 80 92 128 62 Z" fill="#a9784a"/><path d="M128 84 C112 116 112 148 128 176" fill="none" stroke="#efe4cf" stroke-width="7" stroke-linecap="round"/>`,
    ),
  'shop/tier-sprout': () =>
    badge('#5f9a6d', '#e3eedd', [
      [88, 122, -38],
      [168, 122, 38],
    ]),
  'shop/tier-sapling': () =>
    badge('#3d7a65', '#d3e6da', [
      [78, 146, -58],
      [178, 146, 58],
      [128, 104, 0],
    ]),
  'shop/tier-linden': () =>
    badge('#f3d98b', '#2f5d50', [
      [74, 160, -76],
      [182, 160, 76],
      [92, 98, -28],
      [164, 98, 28],
    ]),
};
