import { shops, type DemoShop } from '../data/shops';
import { roundTo } from '../graphql/money';
import { shopNow } from '../shopNow';
import {
  daysBetween,
  figuresOf,
  platforms,
  type Counted,
  type Figures,
  type Platform,
} from './figures';

/** An amount in the smallest money of the shop. */
export const money = (amount: number) =>
  roundTo((shops[shopNow()] as DemoShop).country ?? 'US', amount);
export const share = (part: number, whole: number) => (whole ? part / whole : 0);

/** The direction of a change and its size in percent. */
export const changed = (now: number, then: number) => ({
  compare: now === then ? 'equal' : now > then ? 'up' : 'down',
  ratio: then ? Math.round((Math.abs(now - then) / then) * 1000) / 10 : now ? 100 : 0,
});

/** As many days, right before these. */
export function daysBefore(days: string[]) {
  const end = Date.parse(days[0] ?? '') - 86_400_000;
  const start = end - (days.length - 1) * 86_400_000;
  return days.length ? daysBetween(new Date(start).toISOString(), new Date(end).toISOString()) : [];
}

/** The figures of some days and the same number of days before. */
export function periodOf(days: string[]) {
  const shop = shopNow();
  const sum = (
    of: string[],
    read: (figures: Figures) => number,
    on = platforms as readonly Platform[],
  ) =>
    money(
      of
        .flatMap((day) => on.map((each) => read(figuresOf(shop, each, day))))
        .reduce((a, b) => a + b, 0),
    );
  const total = (name: Counted, on?: Platform) => sum(days, (figures) => figures[name], on && [on]);
  return {
    days,
    sum: (read: (figures: Figures) => number, on?: Platform) => sum(days, read, on && [on]),
    total,
    /** One point a day. */
    line: (name: Counted, on?: Platform) =>
      days.map((key) => ({ key, value: sum([key], (figures) => figures[name], on && [on]) })),
    /** How a figure changed against the days before. */
    change: (figure: (total: (name: Counted) => number) => number) => {
      const then = figure((name) => sum(daysBefore(days), (figures) => figures[name]));
      const now = figure(total);
      return changed(now, then);
    },
  };
}
export type Period = ReturnType<typeof periodOf>;
