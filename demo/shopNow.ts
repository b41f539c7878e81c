import { AsyncLocalStorage } from 'node:async_hooks';
import { isShop, type Domain } from './data/shops';
import { hosts } from './hosts';
import type { Call } from './http';

const asked = new AsyncLocalStorage<Domain>();

/** The shop that the request under way is about. */
export const shopNow = () => asked.getStore() ?? hosts.shop;

/** The shop that a request names, if any. */
export const domainOf = ({ url, headers }: Pick<Call, 'url' | 'headers'>) =>
  [url.host, headers['qn-shopify-domain'], url.searchParams.get('shopify_domain')].find(isShop);

/** Answers a request as the shop that it names would. */
export const forItsShop = <T>(call: Call, answer: () => T) =>
  asked.run(domainOf(call) ?? hosts.shop, answer);
