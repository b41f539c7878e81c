export * from './windowSize';

/** The title that Shopify gives the only variant of a product without options. */
export const DEFAULT_VARIANT_TITLE = 'Default Title';

/** The attribute in which a bundle's line names all that was chosen in it. */
export const BUNDLE_SELECTION = '_bundle_selection';
