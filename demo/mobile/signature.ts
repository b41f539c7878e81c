import { createHmac, timingSafeEqual } from 'node:crypto';
import { isShop } from '../data/shops';
import { cloudSecret } from '../hosts';
import type { Call } from '../http';

const freshFor = 5 * 60_000;
const base64 = (text: string) => Buffer.from(text).toString('base64');

const signedWith = (key: string, message: object, { headers }: Call) => {
  const expected = createHmac('sha256', key).update(JSON.stringify(message)).digest('hex');
  const given = String(headers['qn-hmac'] ?? '');
  return (
    given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected))
  );
};

const timeOf = ({ headers }: Call) => Number(headers['qn-timestamp']);
const isFresh = (timestamp: number) => Math.abs(Date.now() - timestamp) < freshFor;

/** Whether a request was signed by the app of this shop, within the last minutes. */
export const isSigned = (call: Call) => {
  const shopify_domain = call.headers['qn-shopify-domain'];
  const timestamp = timeOf(call);
  return (
    isShop(shopify_domain) &&
    isFresh(timestamp) &&
    signedWith(base64(shopify_domain), { shopify_domain, timestamp }, call)
  );
};

/** The cloud settings belong to no shop; a secret that the app was built with signs the request. */
export const isSignedForCloud = (call: Call) => {
  const secret = base64(cloudSecret);
  const timestamp = timeOf(call);
  return isFresh(timestamp) && signedWith(base64(secret), { secret, timestamp }, call);
};
