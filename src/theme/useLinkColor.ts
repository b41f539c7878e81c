import { readableOn } from './readableOn';
import { useTheme } from './theme';

/** The blue that people know from web pages; on a dark page links are lighter. */
export const useLinkColor = () => readableOn(useTheme().theme.background, '#2C6ECB');
