import { StyleSheet } from 'react-native';

/** The smallest letters that phones draw: one dot high. */
const DOT = 0.1;

/** What is no number counts as not said. */
const numberOf = (value: unknown) => (typeof value === 'string' ? Number(value) || null : value);

/**
 * Android ends the app at a text of size 0, and at a word where a text wants a number. Websites and designs hold both,
 * "font-size: 0" to hide words and "letter-spacing: 5%". Every text that is drawn passes here, those of packages too.
 */
StyleSheet.setStyleAttributePreprocessor('letterSpacing', numberOf);
StyleSheet.setStyleAttributePreprocessor('fontSize', (value: unknown) => {
  const size = numberOf(value);
  return typeof size === 'number' && size <= 0 ? DOT : size;
});
