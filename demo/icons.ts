import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { hosts } from './hosts';
import { refuse, to, type Route } from './http';

interface Glyph {
  icon: { paths: string[]; width?: number };
  properties: { name: string };
}

const font = join(__dirname, '..', 'assets', 'fonts', 'icomoon.json');
const glyphs = () => (JSON.parse(readFileSync(font, 'utf8')) as { icons: Glyph[] }).icons;

/** The app's own icons, each as a picture of its own. */
export const iconRoutes: Route[] = [
  to(`GET ${hosts.icons}/images/nav_icons_svg/:name.svg`, ({ params }) => {
    const glyph = glyphs().find(({ properties }) => properties.name === params.name);
    if (!glyph) return refuse(404, 'No such icon');
    const { paths, width = 1024 } = glyph.icon;
    const shapes = paths.map((path) => `<path d="${path}"/>`).join('');
    return {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
      body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 1024">${shapes}</svg>`,
    };
  }),
];
