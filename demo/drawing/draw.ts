// Draws the pictures of the demo shop: npx tsx demo/drawing/draw.ts [a part of their names]
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { colours } from '../data/colours';
import { gardenRange } from '../data/garden';
import { range } from '../data/products';
import { looks } from './looks';
import { atHome, banners } from './scenes';
import { shopPictures } from './shop';
import { detail, front } from './studio';

const tones = ['#e6ddd0', '#d9dfe0', '#e9d9d0', '#dfe3d6', '#e4dde4'];

const products = Object.fromEntries(
  [...range, ...gardenRange].flatMap((goods): [string, () => string][] => {
    const { colours: names, handle, id } = goods;
    const shape = looks[handle];
    if (!shape) return [];
    const tone = tones[id % tones.length]!;
    const main = names?.[0] ? colours[names[0]].hex : colours.ivory.hex;
    const fronts = names?.map((name): [string, () => string] => [
      `products/${handle}-${name}`,
      () => front(shape, colours[name].hex, tone),
    ]);
    return [
      ...(fronts ?? [[`products/${handle}`, () => front(shape, main, tone)] as const]),
      [`products/${handle}-scene`, () => atHome(goods, main, tone)],
      [`products/${handle}-detail`, () => detail(shape, main, tone)],
    ];
  }) as [string, () => string][],
);

const draw = async (wanted = '') => {
  for (const [name, svg] of Object.entries({ ...products, ...banners, ...shopPictures })) {
    if (!name.includes(wanted)) continue;
    const file = join(__dirname, '..', 'pictures', `${name}.webp`);
    mkdirSync(dirname(file), { recursive: true });
    await sharp(Buffer.from(await svg()))
      .webp({ quality: 78 })
      .toFile(file);
  }
};

void draw(process.argv[2]);
