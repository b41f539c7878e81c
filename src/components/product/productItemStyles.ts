import { StyleSheet } from 'react-native';

/** Where a badge may stand beside the price. */
const positionPrice = ['under_price', 'inline_price', 'upper_price'] as const;
/** The corners of a card's picture. */
export const positionInImage = ['top-left', 'top-right', 'bottom-left', 'bottom-right'] as const;

export const isPositionPrice = (position: unknown) =>
  positionPrice.some((known) => known === position);

/** Shared by product cards, badges and product pages. Designs name the corners. */
export const productItemStyles = StyleSheet.create({
  badge: {
    fontSize: 12,
    paddingHorizontal: 4,
    paddingVertical: 2,
    overflow: 'hidden',
  },
  productComparePrice: { textDecorationLine: 'line-through' },
  'top-left': { position: 'absolute', top: 8, start: 8, gap: 4, alignItems: 'flex-start' },
  'top-right': { position: 'absolute', top: 8, end: 8, gap: 4, alignItems: 'flex-end' },
  'bottom-left': { position: 'absolute', bottom: 8, start: 8, gap: 4, alignItems: 'flex-start' },
  'bottom-right': { position: 'absolute', bottom: 8, end: 8, gap: 4, alignItems: 'flex-end' },
});
