import type { CartLine, CartLineInput } from './types';

const filled = (lines: CartLine[] = []) => lines.filter(({ quantity }) => quantity > 0);

/** What lies in a cart, as a text to compare. */
export const contentOf = (lines?: CartLine[]) =>
  filled(lines)
    .map(({ merchandise, quantity }) => `${quantity} ${merchandise.id}`)
    .join();

/** The lines of a cart, to be put into another one. */
export const asInput = (lines?: CartLine[]): CartLineInput[] =>
  filled(lines).map(({ attributes, merchandise, quantity }) => ({
    merchandiseId: merchandise.id,
    quantity,
    attributes: attributes.map(({ key, value }) => ({ key, value })),
  }));
