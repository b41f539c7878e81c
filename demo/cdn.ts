import { statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { hosts } from './hosts';
import { refuse, to, type Call, type Reply, type Route } from './http';
import { kept } from './state';
import { folder } from './storefront/pictures';

const types: Record<string, string> = {
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
};

/** Pictures are made smaller at most once for each of these widths. */
const widths = [100, 200, 400, 600];
const smaller = () => kept('smaller pictures', () => new Map<string, Promise<Uint8Array>>());

const resized = async (path: string, width: number) => {
  const { default: sharp } = await import('sharp');
  return sharp(path).resize({ width, withoutEnlargement: true }).webp({ quality: 80 }).toBuffer();
};

/** A file, for a picture in the next size above the asked one. */
const fileOf = (path: string, asked: number) => {
  const width = asked > 0 && extname(path) === '.webp' && widths.find((each) => each >= asked);
  if (!width) return readFile(path);
  // a picture that was drawn anew is made smaller anew
  const key = `${width} ${statSync(path).mtimeMs} ${path}`;
  const ready = smaller().get(key) ?? resized(path, width).catch(() => readFile(path));
  smaller().set(key, ready);
  return ready;
};

/** Players ask for a video piece by piece. */
const piece = (file: Uint8Array, range: string | undefined): Reply => {
  const [, from, to = ''] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (from === undefined) return { body: file };
  const end = Math.min(to ? Number(to) : Infinity, file.length - 1);
  return {
    status: 206,
    headers: { 'content-range': `bytes ${from}-${end}/${file.length}` },
    body: file.subarray(Number(from), end + 1),
  };
};

const send = async ({ headers, params, url }: Call): Promise<Reply> => {
  const { kind = '', name = '' } = params;
  // no part of an address may lead out of the folder
  const path = join(folder, kind, name);
  const type = types[extname(name)];
  if (!type || /[^\w.-]|\.\./.test(kind + name)) return refuse(404, 'No such file');
  try {
    const file = await fileOf(path, Number(url.searchParams.get('width')));
    const reply = piece(file, headers.range);
    const common = {
      'content-type': type,
      'cache-control': 'max-age=3600',
      'accept-ranges': 'bytes',
    };
    return { ...reply, headers: { ...common, ...reply.headers } };
  } catch {
    return refuse(404, 'No such file');
  }
};

export const cdnRoutes: Route[] = [to(`GET ${hosts.cdn}/:kind/:name`, send)];
