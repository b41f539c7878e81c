import { hosts } from './hosts';
import { refuse, to, type Route } from './http';

const stripes = (lie: boolean, ...colours: string[]) =>
  colours
    .map((colour, i) => {
      const size = 24 / colours.length;
      return lie
        ? `<path fill="${colour}" d="M0 ${i * size}h24v${size}H0z"/>`
        : `<path fill="${colour}" d="M${i * size} 0h${size}v24H${i * size}z"/>`;
    })
    .join('');

const flags: Record<string, string> = {
  at: stripes(true, '#c8102e', '#fff', '#c8102e'),
  de: stripes(true, '#1a1a1a', '#d00', '#ffce00'),
  fr: stripes(false, '#002654', '#fff', '#ce1126'),
  gb: '<path fill="#012169" d="M0 0h24v24H0z"/><path stroke="#fff" stroke-width="4" d="m0 0 24 24M24 0 0 24"/><path stroke="#fff" stroke-width="8" d="M12 0v24M0 12h24"/><path stroke="#c8102e" stroke-width="4" d="M12 0v24M0 12h24"/>',
  jp: '<path fill="#fff" d="M0 0h24v24H0z"/><circle cx="12" cy="12" r="6" fill="#bc002d"/>',
  us: `${stripes(true, ...Array.from({ length: 13 }, (_, i) => (i % 2 ? '#fff' : '#b22234')))}<path fill="#3c3b6e" d="M0 0h12v13H0z"/>`,
};

/** Small flags of the countries that the shop sells to. */
export const flagRoutes: Route[] = [
  to(`GET ${hosts.cdn}/static/images/flags/:name`, ({ params }) => {
    const flag = flags[params.name?.replace('.svg', '') ?? ''];
    if (!flag) return refuse(404, 'No such flag');
    return {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
      body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><clipPath id="a"><circle cx="12" cy="12" r="12"/></clipPath><g clip-path="url(#a)">${flag}</g></svg>`,
    };
  }),
];
