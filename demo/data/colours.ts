import type { Text } from '../graphql/context';

// The app paints the swatch of a color with the value's own English text, so each key is a colour name that browsers know.
// `hex` is the tone in which the goods are drawn: softer, but near enough that the swatch is still theirs.
export const colours = {
  white: { title: { en: 'White', de: 'Weiß' }, hex: '#f4f1ea' },
  ivory: { title: { en: 'Ivory', de: 'Elfenbein' }, hex: '#efe6d2' },
  linen: { title: { en: 'Linen', de: 'Leinen' }, hex: '#e1d3bd' },
  wheat: { title: { en: 'Wheat', de: 'Weizen' }, hex: '#dfbf85' },
  goldenrod: { title: { en: 'Goldenrod', de: 'Ocker' }, hex: '#cf9a3a' },
  tan: { title: { en: 'Tan', de: 'Hellbraun' }, hex: '#c39f76' },
  peru: { title: { en: 'Peru', de: 'Karamell' }, hex: '#b5743f' },
  sienna: { title: { en: 'Sienna', de: 'Terrakotta' }, hex: '#a9583a' },
  salmon: { title: { en: 'Salmon', de: 'Lachs' }, hex: '#dc8f7c' },
  pink: { title: { en: 'Pink', de: 'Rosa' }, hex: '#e0adab' },
  maroon: { title: { en: 'Maroon', de: 'Weinrot' }, hex: '#7d1f26' },
  lavender: { title: { en: 'Lavender', de: 'Lavendel' }, hex: '#ccc7e3' },
  olive: { title: { en: 'Olive', de: 'Oliv' }, hex: '#7e8242' },
  seagreen: { title: { en: 'SeaGreen', de: 'Seegrün' }, hex: '#4f8068' },
  teal: { title: { en: 'Teal', de: 'Petrol' }, hex: '#2f7177' },
  lightblue: { title: { en: 'LightBlue', de: 'Hellblau' }, hex: '#a9c4d0' },
  navy: { title: { en: 'Navy', de: 'Marine' }, hex: '#1a2369' },
  silver: { title: { en: 'Silver', de: 'Silber' }, hex: '#bfc3c4' },
  gray: { title: { en: 'Gray', de: 'Grau' }, hex: '#8b8f92' },
  black: { title: { en: 'Black', de: 'Schwarz' }, hex: '#202023' },
} satisfies Record<string, { title: Text; hex: string }>;

export type Colour = keyof typeof colours;
