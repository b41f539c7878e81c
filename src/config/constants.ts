export * from './windowSize';

/** The title that Shopify gives the only variant of a product without options. */
export const DEFAULT_VARIANT_TITLE = 'Default Title';
