const logo = (background: string, sign: string, more = '') =>
  `<svg viewBox="0 0 48 48">${more}<circle cx="24" cy="24" r="24" fill="${background}"/>${sign}</svg>`;
const filled = (path: string) => `<path fill="#FFFFFF" fill-rule="evenodd" d="${path}"/>`;
const drawn = (shapes: string) =>
  `<g fill="none" stroke="#FFFFFF" stroke-width="2.6">${shapes}</g>`;
/** Black would be lost on a dark page without it. */
const ring = '<circle cx="24" cy="24" r="23.5" fill="none" stroke="#FFFFFF" stroke-opacity="0.3"/>';

const dusk = `<defs><linearGradient id="dusk" x1="0" y1="1" x2="1" y2="0">
  <stop offset="0" stop-color="#FCC23F"/><stop offset="0.45" stop-color="#EA3A6E"/><stop offset="1" stop-color="#6A32D8"/>
</linearGradient></defs>`;

/** The networks that a merchant can lead to, by the word that the design has for them. */
export const listImageSocial = new Map([
  [
    'facebook',
    {
      name: 'Facebook',
      xml: logo(
        '#1877F2',
        filled(
          'M26.6 39V26h4.5l.7-5.2h-5.2v-3.2c0-1.5.5-2.6 2.6-2.6H32v-4.7a37 37 0 0 0-4-.2c-4 0-6.7 2.4-6.7 6.900v3.800H17V26h4.300v13z',
        ),
      ),
    },
  ],
  [
    'x',
    {
      name: 'X',
      xml: logo(
        '#000000',
        filled(
          'M13.3 13h7l5.2 7.200L31.7 13h2.900l-7.8 9L35.5 35h-7l-5.7-8-6.9 8H13l8.5-9.900zM17.5 15.2 29.6 32.800h1.800L19.4 15.200z',
        ) + ring,
      ),
    },
  ],
  [
    'instagram',
    {
      name: 'Instagram',
      xml: logo(
        'url(#dusk)',
        drawn(
          '<rect x="13" y="13" width="22" height="22" rx="6.5"/><circle cx="24" cy="24" r="5.2"/>',
        ) + '<circle cx="30.3" cy="17.7" r="1.5" fill="#FFFFFF"/>',
        dusk,
      ),
    },
  ],
  ['youtube', { name: 'YouTube', xml: logo('#FF0033', filled('M19.5 15.500v17L34 24z')) }],
  [
    'tiktok',
    {
      name: 'TikTok',
      xml: logo(
        '#000000',
        filled(
          'M25 11h4.800c.4 3.8 2.7 6.2 6.2 6.500v4.800c-2.4 0-4.5-.8-6.2-2v9.200a8.4 8.4 0 1 1-9.6-8.300v5a3.6 3.6 0 1 0 4.8 3.400z',
        ) + ring,
      ),
    },
  ],
]);

/** For a network that this version doesn't know: a globe. */
export const otherLogo = logo(
  '#64646D',
  drawn(
    '<circle cx="24" cy="24" r="11"/><ellipse cx="24" cy="24" rx="4.8" ry="11"/><path d="M13 24h22"/>',
  ),
);
