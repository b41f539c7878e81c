/** Whole, for "12" is not 1 and 2, and none as large as 1e39. */
const NUMBER = String.raw`[+-]?(?:\d+(?![\d.])|\d*\.\d+(?!\d)|\d+\.(?!\d))(?:[eE](?:-\d+|\+?\d)(?!\d))?`;
const ANY_NUMBER = new RegExp(NUMBER, 'g');

const numbers = (count: number) => String.raw`(?:${NUMBER}(?:\s*,)?\s*){${count}}`;
const STEPS = [
  String.raw`[MLT]\s*(?:${numbers(2)})+`,
  String.raw`[HV]\s*(?:${numbers(1)})+`,
  String.raw`C\s*(?:${numbers(6)})+`,
  String.raw`[SQ]\s*(?:${numbers(4)})+`,
  String.raw`A\s*(?:${numbers(3)}(?:[01],?\s*){2}${numbers(2)})+`,
  String.raw`Z\s*`,
];
const PATH = new RegExp(`^(?=M)(?:${STEPS.join('|')})+`, 'i');

const LENGTH = `${NUMBER}(?:%|px|em|pt|pc|mm|cm|in)?`;
const LENGTHS =
  'cx cy r rx ry x y x1 y1 x2 y2 fx fy width height dx dy rotate refX refY markerWidth markerHeight ' +
  'strokeWidth startOffset fontSize letterSpacing wordSpacing kerning';
/** These may have several. */
const LISTS = /^(x|y|dx|dy|rotate|strokeDasharray)$/;

/** What phones know, where a browser knows more. */
const KNOWN = new Map(
  Object.entries({
    ...Object.fromEntries(LENGTHS.split(' ').map((name) => [name, LENGTH])),
    strokeDasharray: `none|${LENGTH}`,
    viewBox: String.raw`[^\s,]+[\s,]+[^\s,]+(?:[\s,]+(?=[\d.]*[1-9])[^\s,]+){2}`, // no size is 0
    orient: `auto|${NUMBER}`,
    fontStyle: 'normal|italic|oblique',
    fontWeight: String.raw`normal|bold|bolder|lighter|\d+`,
    fontVariantLigatures: 'normal|none',
    textAnchor: 'start|middle|end',
    textDecoration: 'none|underline|overline|line-through|blink',
    alignmentBaseline:
      'baseline|alphabetic|ideographic|mathematical|middle|central|center|hanging|text-top|text-bottom',
    baselineShift: `baseline|sub|super|${LENGTH}`,
    // of shadows, which design programs write
    mode: 'normal|multiply|screen|darken|lighten',
    operator: 'over|in|out|atop|xor|arithmetic',
    type: 'matrix|saturate|hueRotate|luminanceToAlpha',
    edgeMode: 'duplicate|wrap|none',
    filterUnits: 'userSpaceOnUse|objectBoundingBox',
    primitiveUnits: 'userSpaceOnUse|objectBoundingBox',
  }).map(([name, form]) => [name, new RegExp(`^(?:${form})$`)]),
);

/**
 * A browser passes over what it can't read of a picture, and draws a line up to its first mistake. Phones end the app
 * at both, so they get neither.
 */
export function dropUnreadable(props: Record<string, unknown>) {
  for (const [name, value] of Object.entries(props)) {
    const text = String(value).trim();
    const parts = LISTS.test(name) ? text.split(/[\s,]+/) : [text];
    const known = KNOWN.get(name);
    if (name === 'd') {
      props.d = PATH.exec(text)?.[0] ?? '';
    } else if (name === 'points') {
      const found = text.match(ANY_NUMBER) ?? [];
      props.points = found.slice(0, found.length - (found.length % 2)).join(' ');
    } else if (known && !parts.every((part) => known.test(part))) {
      delete props[name];
    }
  }
}
