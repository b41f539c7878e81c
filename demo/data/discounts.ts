import type { Text } from '../graphql/context';
import type { Goods } from './goods';
import { campaign } from './loyalty/campaign';

export interface Discount {
  /** What the shopper types. Without one the discount applies by itself. */
  code?: string;
  title: Text;
  /** Taken off the whole order, off single lines, or off the delivery. */
  off: 'order' | 'lines' | 'shipping';
  percentage?: number;
  /** In US dollars. */
  amount?: number;
  /** The smallest order, in US dollars. */
  from?: number;
  has?: (goods: Goods) => boolean;
  /** The smallest number of pieces among `has`. */
  pieces?: number;
  ended?: boolean;
  /** For signed-in customers only. */
  membersOnly?: boolean;
}

export const discounts: Discount[] = [
  {
    code: 'WELCOME10',
    title: { en: '10% off your first order', de: '10 % auf deine erste Bestellung' },
    off: 'order',
    percentage: 10,
  },
  {
    code: 'SAVE15',
    title: { en: '$15 off orders from $75', de: '15 $ Rabatt ab 75 $' },
    off: 'order',
    amount: 15,
    from: 75,
  },
  {
    code: 'TEATIME',
    title: { en: '20% off tableware', de: '20 % auf Geschirr' },
    off: 'lines',
    percentage: 20,
    has: ({ type }) => type === 'tableware',
  },
  {
    code: 'SHIPFREE',
    title: { en: 'Free shipping', de: 'Kostenloser Versand' },
    off: 'shipping',
    percentage: 100,
  },
  {
    code: 'SPRING24',
    title: { en: 'Spring 2024', de: 'Frühling 2024' },
    off: 'order',
    percentage: 25,
    ended: true,
  },
  {
    title: { en: 'Three towels, 15% off', de: 'Drei Handtücher, 15 % Rabatt' },
    off: 'lines',
    percentage: 15,
    has: ({ handle }) => handle.includes('towel'),
    pieces: 3,
  },
  {
    title: campaign.title,
    off: 'lines',
    percentage: campaign.percentage,
    has: ({ handle }) => campaign.handles.includes(handle),
    membersOnly: true,
  },
];
