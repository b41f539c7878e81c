import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; a rotation or resize does not change it. */
export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

/** The title that Shopify gives the only variant of a product without options. */
export const DEFAULT_VARIANT_TITLE = 'Default Title';

/** The attribute in which a bundle's line names all that was chosen in it. */
export const BUNDLE_SELECTION = '_bundle_selection';
