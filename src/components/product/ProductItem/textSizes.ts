import { PixelRatio } from 'react-native';
import type { DesignSettings } from '@/stores/branding';
import { isPositionPrice } from '../productItemStyles';
import type { CardDesign } from './useCardDesign';

/** The gap between the lines of a card's texts. */
export const GAP = 4;
const BADGE_HEIGHT = 20;
export const STARS_HEIGHT = 20;

/** A fixed height for each line of text, so that a card's height is known before its product. */
export const lineHeight = (settings?: DesignSettings) =>
  Math.round((Number(settings?.font_size) || 14) * 1.3);

const together = (position: unknown, one: number, other: number, gap = 0) =>
  position === 'inline_price' ? Math.max(one, other) : one + other + gap;

/**
 * The height that the texts of a card take with as many lines as the design allows. Every card keeps it
 * free: rows are equally high, and nothing moves when the products take the place of their skeletons.
 */
export function textHeight(
  { parts }: CardDesign,
  { showCollectionName, hasReviews }: { showCollectionName: boolean; hasReviews: boolean },
) {
  const { name, collection_name, price, sale_price, badge } = parts;
  const title =
    Math.max(20, lineHeight(name) * (Number(name?.number_of_line) || 1)) +
    (showCollectionName ? GAP + lineHeight(collection_name) : 0);
  const prices = together(sale_price?.position, lineHeight(price), lineHeight(sale_price));
  const priceArea = isPositionPrice(badge?.position)
    ? together(badge?.position, prices, BADGE_HEIGHT)
    : prices;
  const texts = together(price?.position, title, priceArea, GAP) * PixelRatio.getFontScale();
  return texts + (hasReviews ? GAP + STARS_HEIGHT : 0);
}
