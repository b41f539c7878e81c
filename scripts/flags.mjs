// Draws the flags that stand beside people's names in reviews. Once in a few years:
//
//   npm pack circle-flags && tar xzf circle-flags-*.tgz && node scripts/flags.mjs package/flags
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const from = process.argv[2];
const to = join(dirname(dirname(fileURLToPath(import.meta.url))), 'src/components/review/flags');
/** 18 points on the sharpest phones. */
const SIZE = 54;

/** Every country of ISO 3166-1. */
const countries = `
ad ae af ag ai al am ao aq ar as at au aw ax az ba bb bd be bf bg bh bi bj bl bm bn bo bq br bs bt bv bw by bz ca cc
cd cf cg ch ci ck cl cm cn co cr cu cv cw cx cy cz de dj dk dm do dz ec ee eg eh er es et fi fj fk fm fo fr ga gb gd
ge gf gg gh gi gl gm gn gp gq gr gs gt gu gw gy hk hm hn hr ht hu id ie il im in io iq ir is it je jm jo jp ke kg kh
ki km kn kp kr kw ky kz la lb lc li lk lr ls lt lu lv ly ma mc md me mf mg mh mk ml mm mn mo mp mq mr ms mt mu mv mw
mx my mz na nc ne nf ng ni nl no np nr nu nz om pa pe pf pg ph pk pl pm pn pr ps pt pw py qa re ro rs ru rw sa sb sc
sd se sg sh si sj sk sl sm sn so sr ss st sv sx sy sz tc td tf tg th tj tk tl tm tn to tr tt tv tw tz ua ug um us uy
uz va vc ve vg vi vn vu wf ws ye yt za zm zw`;
/** Regions, and former and unofficial codes that review apps still use. */
const others = `ac an cp dg ea es-ct es-ga eu gb-eng gb-nir gb-sct gb-wls ic ta uk un xk xx`;
/** Other names of flags that are there. */
const aliases = {
  ala: 'ax',
  asc: 'ac',
  blm: 'bl',
  eaz: 'tz',
  gba: 'gg',
  ggy: 'gg',
  jey: 'je',
  ks: 'xk',
  maf: 'mf',
  mne: 'me',
  sgs: 'gs',
  srb: 'rs',
  tls: 'tl',
  zr: 'cd',
};

const codes = `${countries} ${others}`.trim().split(/\s+/);
rmSync(to, { recursive: true, force: true });
mkdirSync(to, { recursive: true });

// One sheet is a quarter of what as many pictures weigh, and each of those would need a module of its own.
const columns = 16;
const flags = codes.map(async (code, place) => ({
  input: await sharp(readFileSync(join(from, `${code}.svg`)), { density: 96 })
    .resize(SIZE, SIZE)
    .png()
    .toBuffer(),
  left: (place % columns) * SIZE,
  top: Math.floor(place / columns) * SIZE,
}));
const rows = Math.ceil(codes.length / columns);
const size = { width: columns * SIZE, height: rows * SIZE };
const sheet = sharp({ create: { ...size, channels: 4, background: 'transparent' } });
const whole = await sheet
  .composite(await Promise.all(flags))
  .png()
  .toBuffer();
writeFileSync(join(to, 'flags.png'), await sharp(whole).png({ palette: true }).toBuffer());

const lines = [...codes.map((code) => [code, code]), ...Object.entries(aliases)]
  .sort(([one], [other]) => (one < other ? -1 : 1))
  .map(([code, flag]) => `  ${/-/.test(code) ? `'${code}'` : code}: ${codes.indexOf(flag)},`);
writeFileSync(
  join(to, 'index.ts'),
  `// Written by scripts/flags.mjs.

/** All flags, row by row. */
export const flagSheet: number = require('./flags.png');
export const sheetSize = { columns: ${columns}, rows: ${rows} };

/** A flag's place in the sheet for each code of a country or region, in small letters. */
export const listFlags: Record<string, number | undefined> = {
${lines.join('\n')}
};
`,
);
console.log(`${lines.length} codes, ${codes.length} flags.`);
