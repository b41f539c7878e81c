/** Marks a product that the gift app gives away with others and that is never for sale alone. */
export const KELVO_TAG = 'kelvo-gift';
