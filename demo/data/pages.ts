import type { Text } from '../graphql/context';

export interface PageData {
  id: number;
  handle: string;
  title: Text;
  html: Text;
}

export const pages: PageData[] = [
  {
    id: 1,
    handle: 'about',
    title: { en: 'About us', de: 'Über uns' },
    html: {
      en: '<p>Linden &amp; Loft began in 2011 with one loom and a very large linden tree in front of the window. Today eleven workshops make what we sell, and we know all of them by name.</p>',
      de: '<p>Linden &amp; Loft begann 2011 mit einem Webstuhl und einer sehr großen Linde vor dem Fenster. Heute fertigen elf Werkstätten, was wir verkaufen, und wir kennen sie alle mit Namen.</p>',
    },
  },
];

export const policies: PageData[] = [
  {
    id: 1,
    handle: 'refund-policy',
    title: { en: 'Returns', de: 'Rückgabe' },
    html: {
      en: '<p>You have 30 days to change your mind. Send back what you did not use, in any box, and we refund the price as soon as it is here. Returns are free.</p>',
      de: '<p>Du hast 30 Tage Zeit, es dir anders zu überlegen. Schick zurück, was du nicht benutzt hast, in irgendeinem Karton, und wir erstatten den Preis, sobald es hier ist. Die Rücksendung ist kostenlos.</p>',
    },
  },
  {
    id: 2,
    handle: 'shipping-policy',
    title: { en: 'Shipping', de: 'Versand' },
    html: {
      en: '<p>We ship on every working day. A parcel takes two to four days. It costs $6, and nothing from $75.</p>',
      de: '<p>Wir verschicken an jedem Werktag. Ein Paket ist zwei bis vier Tage unterwegs. Es kostet 6 $ und ab 75 $ nichts.</p>',
    },
  },
  {
    id: 3,
    handle: 'privacy-policy',
    title: { en: 'Privacy', de: 'Datenschutz' },
    html: {
      en: '<p>We keep what we need to send your order, and nothing else.</p>',
      de: '<p>Wir speichern, was wir für deine Bestellung brauchen, und sonst nichts.</p>',
    },
  },
];
