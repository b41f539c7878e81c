import { shops, type DemoShop, type Domain } from '../data/shops';
import { priceIn, roundTo } from '../graphql/money';

export const platforms = ['ios', 'android'] as const;
export const sources = ['direct', 'push', 'deeplink'] as const;
export type Platform = (typeof platforms)[number];

/** How much of a shop's traffic comes this way, and how much of that ends in an order. */
const shares = { ios: 0.58, android: 0.42, direct: 0.6, push: 0.25, deeplink: 0.15 };
const bought = { direct: 0.03, push: 0.055, deeplink: 0.04 };

const DAY = 86_400_000;
const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
export const today = () => dayOf(Date.now());

/** All days from one to another, as "2026-03-01". */
export const daysBetween = (from: string, to: string) => {
  const first = Date.parse(from);
  const count = Math.round((Date.parse(to) - first) / DAY) + 1;
  return Array.from({ length: Math.max(0, count || 0) }, (_, index) => dayOf(first + index * DAY));
};

/** A number from 0 to 1 that is always the same for a text. */
function chance(text: string) {
  let hash = 2166136261;
  for (const sign of text) hash = Math.imul(hash ^ sign.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/** What the people with one kind of phone did in a shop on one day. Everything else is counted from this. */
function halfDay(domain: Domain, platform: Platform, day: string) {
  const { sessionsADay = 0, country = 'US' }: DemoShop = shops[domain];
  const age = (Date.parse(today()) - Date.parse(day)) / DAY; // the app came out a year ago
  const isOpen = age >= 0 && age <= 365;
  const isWeekend = [0, 6].includes(new Date(day).getUTCDay());
  const crowd = isOpen ? sessionsADay * (1 - age / 730) * (isWeekend ? 1.3 : 1) : 0;
  const about = (count: number, what: string) =>
    Math.round(count * (0.7 + 0.6 * chance(`${domain}${platform}${day}${what}`)));
  const perSource = (count: (source: (typeof sources)[number]) => number) =>
    Object.fromEntries(sources.map((source) => [source, count(source)])) as Record<
      (typeof sources)[number],
      number
    >;
  const sum = (counts: Record<string, number>) => Object.values(counts).reduce((a, b) => a + b, 0);
  /** What so many carts are worth. */
  const worth = (carts: number, what: string) => {
    const price = (cart: number) => 12 + 90 * chance(`${domain}${platform}${day}${what}${cart}`);
    const amounts = Array.from({ length: carts }, (_, cart) =>
      priceIn(country, roundTo('US', price(cart))),
    );
    return roundTo(
      country,
      amounts.reduce((a, b) => a + b, 0),
    );
  };

  const sessionsBy = perSource((source) =>
    about(crowd * shares[platform] * shares[source], source),
  );
  const ordersBy = perSource((source) => about(sessionsBy[source] * bought[source], `o${source}`));
  const sessions = sum(sessionsBy);
  const orders = sum(ordersBy);
  const viewed = about(sessions * 0.7, 'viewed');
  const left = about(viewed * 0.08, 'left');
  const installs = about(sessions * 0.08, 'installs');
  return {
    sessionsBy,
    ordersBy,
    sessions,
    orders,
    buyers: Math.ceil(orders * 0.75),
    revenue: worth(orders, 'paid'),
    abandoned: worth(left, 'left'),
    viewed: Math.min(sessions, viewed),
    added: orders + left,
    sold: about(orders * 1.8, 'sold') || orders,
    liked: about(viewed * 0.12, 'liked'),
    shared: about(viewed * 0.02, 'shared'),
    users: Math.ceil(sessions * 0.62),
    installs,
    cameBack: about(installs * 0.4, 'back'),
    signedUp: about(installs * 0.45, 'signed'),
    seconds: sessions * about(150, 'seconds'),
    /** Seconds from the installation to a first order, of all who placed one. */
    waited: orders * about(190_000, 'waited'),
  };
}

export type Figures = ReturnType<typeof halfDay>;
export type Counted = {
  [Name in keyof Figures]: Figures[Name] extends number ? Name : never;
}[keyof Figures];

const seen = new Map<string, Figures>();
/** A shop's figures of one day. They never change, so they are worked out once. */
export const figuresOf = (domain: Domain, platform: Platform, day: string) => {
  const name = `${domain} ${platform} ${day} ${today()}`;
  let figures = seen.get(name);
  if (!figures) seen.set(name, (figures = halfDay(domain, platform, day)));
  return figures;
};
