import type { Domain } from '../data/shops';
import { hosts } from '../hosts';
import { kept } from '../state';

/** Where the app of a shop stands on its way into a store. */
export const states = [
  'none',
  'new',
  'reject_request',
  'processing',
  'waiting',
  'review',
  'unfinished',
  'published',
  'rejected',
] as const;
export type State = (typeof states)[number];
export const stores = ['ios', 'android'] as const;

const atFirst: Record<Domain, Record<(typeof stores)[number], State>> = {
  [hosts.shop]: { ios: 'published', android: 'published' },
  [hosts.garden]: { ios: 'review', android: 'unfinished' },
  [hosts.harbor]: { ios: 'rejected', android: 'none' },
  [hosts.kumo]: { ios: 'published', android: 'none' },
};

/** The states now; the page of the merchant's side changes them. */
export const listings = () => kept('listings', () => structuredClone(atFirst));

const links = {
  ios: 'https://apps.apple.com/app/id0000000000',
  android: 'https://play.google.com/store/apps/details?id=io.quenlo.demo',
};

/** As the admin API tells them. A step may come as a text. */
export const listingsOf = (domain: Domain) =>
  stores
    .filter((type) => listings()[domain][type] !== 'none')
    .map((type) => {
      const status = listings()[domain][type];
      return {
        type,
        status,
        step: status === 'unfinished' ? '3' : 5,
        publish_link: status === 'published' ? links[type] : '',
        developer_account_from: 'quenlo',
      };
    });
