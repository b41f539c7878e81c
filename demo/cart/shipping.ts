import { priceIn } from '../graphql/money';
import { discountBy } from './issuedCodes';
import type { Sums } from './sums';

/** What a parcel costs, and from which worth of goods it costs nothing, in US dollars. */
const parcel = 6;
const enough = 75;

/** In the country's money, before any code. */
export const shippingFor = (country: string, worth: number) =>
  worth < priceIn(country, enough) ? priceIn(country, parcel) : 0;

/** The code that takes the shipping off a cart. */
export const shippingCodeOf = ({ codes }: Sums) =>
  codes.find(({ applicable, code }) => applicable && discountBy(code)?.off === 'shipping')?.code;
