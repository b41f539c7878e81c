// Reads the drawings of this folder and turns their strokes and shapes into filled outlines.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import initPathKit from 'pathkit-wasm';
import svgpath from 'svgpath';
import { readContours, writeContours } from './contours.mjs';
import { joinCurves } from './fitting.mjs';
import { turnHoles } from './winding.mjs';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');
const kit = await initPathKit({ wasmBinary: readFileSync(wasm) });

const attributes = (text) =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
  );

/** The drawing's frame, and its shapes with what they take over from it. */
export function readDrawing(file) {
  const tags = readFileSync(file, 'utf8').matchAll(/<(svg|path|circle|rect)\b([^>]*?)\/?>/g);
  const [frame, ...shapes] = [...tags].map(([, tag, rest]) => ({ tag, ...attributes(rest) }));
  const handedDown = Object.entries(frame).filter(([name]) => /^(fill|stroke)/.test(name));
  const [, , width, height] = frame.viewBox.split(' ').map(Number);
  return {
    frame: {
      ...frame,
      width: Number(frame.width ?? width),
      height: Number(frame.height ?? height),
    },
    view: { width, height },
    shapes: shapes.map((shape) => ({ ...Object.fromEntries(handedDown), ...shape })),
  };
}

function ellipse(cx, cy, r) {
  return `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
}

function rectangle(x, y, width, height, r) {
  const corner = (dx, dy) => (r ? `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}` : '');
  const [h, v] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${h}${corner(1, 1)}v${v}${corner(-1, 1)}h${-h}${corner(-1, -1)}v${-v}${corner(1, -1)}z`;
}

function pathOf(shape) {
  const number = (name) => Number(shape[name] ?? 0);
  if (shape.tag === 'circle') return ellipse(number('cx'), number('cy'), number('r'));
  if (shape.tag === 'rect')
    return rectangle(...['x', 'y', 'width', 'height', 'rx'].map((name) => number(name)));
  return shape.d;
}

const caps = { round: kit.StrokeCap.ROUND, square: kit.StrokeCap.SQUARE };
const joins = { round: kit.StrokeJoin.ROUND, bevel: kit.StrokeJoin.BEVEL };

/** The inked areas of one shape, each with its colour. */
function inkOf(shape, scale) {
  const drawn = svgpath(pathOf(shape))
    .transform(shape.transform ?? '')
    .scale(scale)
    .toString();
  const ink = [];
  if (shape.fill !== 'none') {
    const area = kit.FromSVGString(drawn);
    if (shape['fill-rule'] === 'evenodd') area.setFillType(kit.FillType.EVENODD);
    ink.push([shape.fill, area.simplify()]);
  }
  if ((shape.stroke ?? 'none') !== 'none') {
    const line = kit.FromSVGString(drawn).stroke({
      width: Number(shape['stroke-width'] ?? 1) * scale,
      cap: caps[shape['stroke-linecap']] ?? kit.StrokeCap.BUTT,
      join: joins[shape['stroke-linejoin']] ?? kit.StrokeJoin.MITER,
    });
    ink.push([shape.stroke, line.simplify()]);
  }
  return ink;
}

/** Curves are worked out on a large grid, which keeps them round. */
const fineness = 1536;
const tolerance = 0.4;

/** The drawing as filled outlines at this scale, bottom first: one for each colour. White erases what lies below. */
export function outline({ view, shapes }, scale) {
  const fine = fineness / view.height;
  const layers = [];
  const inks = shapes.flatMap((shape) =>
    inkOf(shape, fine).map(([colour, area]) => ({ colour, area, opacity: shape.opacity })),
  );
  for (const { colour, area, opacity } of inks) {
    const below = layers.at(-1);
    if (colour === 'white') {
      for (const layer of layers) layer.area.op(area, kit.PathOp.DIFFERENCE);
    } else if (below?.colour === colour && below.opacity === opacity) {
      below.area.op(area, kit.PathOp.UNION);
    } else {
      layers.push({ colour, area, opacity });
    }
  }
  return layers.map(({ colour, area, opacity }) => {
    const contours = joinCurves(readContours(area.simplify().toSVGString()), tolerance);
    return {
      colour,
      opacity,
      path: svgpath(writeContours(turnHoles(contours))).scale(scale / fine),
    };
  });
}
