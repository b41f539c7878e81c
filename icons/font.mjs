// Makes the icon font and the document by which the IcoMoon tool can open it again.
import { readdirSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { outline, readDrawing } from './drawing.mjs';

const em = 1024;
const descent = 64; // 6.25 % of the height lies below the baseline

export function readGlyphs(folder, codes) {
  const drawn = readdirSync(folder).map((file) => file.replace('.svg', ''));
  const missing = [
    ...Object.keys(codes).filter((name) => !drawn.includes(name)),
    ...drawn.filter((name) => !codes[name]),
  ];
  if (missing.length > 0) throw new Error(`Without a drawing or a code: ${missing.join(', ')}`);

  return Object.entries(codes).map(([name, code]) => {
    const drawing = readDrawing(new URL(`${name}.svg`, folder));
    const scale = em / drawing.view.height;
    const [{ path }] = outline(drawing, scale);
    return {
      name,
      code,
      width: Math.round(drawing.view.width * scale),
      d: path.round(0).toString(),
    };
  });
}

export function makeFont(glyphs) {
  const characters = glyphs.map(({ name, code, width, d }) => {
    const upright = svgpath(d)
      .scale(1, -1)
      .translate(0, em - descent)
      .round(0);
    return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="${width}" d="${upright}"/>`;
  });
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon" horiz-adv-x="${em}">
    <font-face font-family="icomoon" units-per-em="${em}" ascent="${em - descent}" descent="${-descent}"/>
    <missing-glyph horiz-adv-x="${em}"/>${characters.join('')}</font></defs></svg>`;
  return Buffer.from(svg2ttf(font, { ts: 0, version: '1.0' }).buffer); // no date: the same drawings give the same file
}

const toRecord = ({ name, code, width, d }, index) => ({
  icon: {
    paths: [d],
    ...(width !== em && { width }),
    attrs: [{}],
    isMulticolor: false,
    isMulticolor2: false,
    tags: [name],
    grid: 0,
    colorPermutations: {},
  },
  attrs: [{}],
  properties: { order: index + 1, id: index, name, prevSize: 32, code },
  setIdx: 0,
  setId: 0,
  iconIdx: index,
});

export const makeSelection = (glyphs) => ({
  IcoMoonType: 'selection',
  icons: glyphs.map(toRecord),
  height: em,
  metadata: { name: 'icomoon' },
  preferences: {
    showGlyphs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: 'icomoon' },
      metrics: { emSize: em, baseline: 6.25, whitespace: 50 },
    },
  },
});
