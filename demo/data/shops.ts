import { hosts } from '../hosts';
import { storefrontToken } from './shop';

export interface DemoShop {
  name: string;
  email: string;
  /** Its live theme. */
  theme: number;
  /** The home screen's picture, below "demo/pictures". */
  icon: string;
  /** As Shopify names it: by its place, and in older shops by a name of its own. */
  timezone: string;
  /** Decides its money; without it the United States. */
  country?: string;
  /** How often its app is opened now; without it never. */
  sessionsADay?: number;
}

/** The shops of the merchant's side. Shoppers know the first one. */
export const shops = {
  [hosts.shop]: {
    name: 'Linden & Loft',
    email: 'hello@linden-loft.test',
    theme: 1,
    icon: 'shop/icon.webp',
    sessionsADay: 640,
    timezone: '(GMT-08:00) America/Los_Angeles',
  },
  [hosts.garden]: {
    name: 'Moss & Fern',
    email: 'hello@moss-fern.test',
    theme: 21,
    icon: 'shop/garden.webp',
    timezone: '(GMT+01:00) Berlin',
  },
  [hosts.harbor]: {
    name: 'Old Harbor',
    email: 'hello@old-harbor.test',
    theme: 31,
    icon: 'shop/harbor.webp',
    timezone: '(GMT+05:45) Kathmandu',
  },
  [hosts.kumo]: {
    name: 'Kumo Paper',
    email: 'hello@kumo-paper.test',
    theme: 41,
    icon: 'shop/kumo.webp',
    timezone: '(GMT+09:00) Osaka, Sapporo, Tokyo',
    country: 'JP',
    sessionsADay: 90,
  },
} satisfies Record<string, DemoShop>;

export type Domain = keyof typeof shops;
export const isShop = (domain: unknown): domain is Domain =>
  typeof domain === 'string' && Object.hasOwn(shops, domain);

/** The token of its Storefront API. */
export const storefrontTokenOf = (domain: Domain) =>
  domain === hosts.shop ? storefrontToken : `storefront-of-${shops[domain].theme}`;
