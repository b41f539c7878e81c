import type { CustomerAddress } from './types';

type Street = Pick<CustomerAddress, 'address1' | 'address2'>;

/** The shop keeps a street in two lines; people read and write one. */
export const streetOf = ({ address1, address2 }: Street) =>
  [address1, address2].filter(Boolean).join(', ');

/** What was written, for the shop to keep. Two lines that nobody has changed stay as they are. */
export const streetLines = (written: string, before: Street = {}) =>
  written === streetOf(before)
    ? { address1: before.address1 ?? '', address2: before.address2 ?? '' }
    : { address1: written, address2: '' };
