// Films the products that have a video, with ffmpeg on the path: npx tsx demo/drawing/film.ts [a part of their names]
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { colours } from '../data/colours';
import { range } from '../data/products';
import { atHome } from './scenes';

const frames = 96;
const size = 480;
const out = join(__dirname, '..', 'pictures', 'videos');

/** The camera stands close to the product and slowly steps back. */
const film = async (scene: string, file: string) => {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const still = await sharp(Buffer.from(scene), { density: 144 }).png().toBuffer();
  const { width = 0 } = await sharp(still).metadata();
  for (let frame = 0; frame < frames; frame++) {
    const way = 0.5 - Math.cos((frame / (frames - 1)) * Math.PI) / 2;
    const seen = Math.round(width * (0.5 + 0.5 * way));
    const [left, top] = [0.75, 0.7].map((at) => Math.round((width - seen) * at));
    await sharp(still)
      .extract({ left: left!, top: top!, width: seen, height: seen })
      .resize(size, size)
      .jpeg({ quality: 95 })
      .toFile(join(folder, `${String(frame).padStart(3, '0')}.jpg`));
  }
  const shots = ['-framerate', '24', '-i', join(folder, '%03d.jpg')];
  const coding = ['-c:v', 'libx264', '-crf', '30', '-preset', 'veryslow', '-pix_fmt', 'yuv420p'];
  execFileSync('ffmpeg', [
    '-y',
    '-v',
    'error',
    ...shots,
    ...coding,
    '-movflags',
    '+faststart',
    file,
  ]);
  rmSync(folder, { recursive: true });
};

const filmAll = async (wanted = '') => {
  mkdirSync(out, { recursive: true });
  for (const goods of range.filter(({ handle, video }) => video && handle.includes(wanted))) {
    const colour = colours[goods.colours?.[0] ?? 'ivory'].hex;
    await film(atHome(goods, colour, '#e6ddd0'), join(out, `${goods.handle}.mp4`));
  }
};

void filmAll(process.argv[2]);
