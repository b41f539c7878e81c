import { PixelRatio } from 'react-native';
import type { DesignSettings } from '@/stores/branding';
import type { CardDesign } from './useCardDesign';

/** The gap between the lines of a card's texts. */
export const GAP = 4;
const BADGE_HEIGHT = 20;
export const STARS_HEIGHT = 20;

/** A fixed height for each line of text, so that a card's height is known before its product. */
export const lineHeight = (settings?: DesignSettings) =>
  Math.round((Number(settings?.font_size) || 14) * 1.3);

/**
 * The height that a card keeps free for its texts: a title of as many lines as the design allows, a
 * price, and stars where the shop has a review app. So rows are equally high, and nothing moves when
 * the products take the place of their skeletons. Only what lowers a price may come on top.
 */
export function textHeight(
  { parts }: CardDesign,
  { showCollectionName, hasReviews }: { showCollectionName: boolean; hasReviews: boolean },
) {
  const { name, collection_name, price, sale_price, badge } = parts;
  const title =
    Math.max(20, lineHeight(name) * (Number(name?.number_of_line) || 1)) +
    (showCollectionName ? GAP + lineHeight(collection_name) : 0);
  const prices = Math.max(
    lineHeight(price),
    sale_price?.position === 'inline_price' ? lineHeight(sale_price) : 0,
    badge?.position === 'inline_price' ? BADGE_HEIGHT : 0,
  );
  const texts = price?.position === 'inline_price' ? Math.max(title, prices) : title + GAP + prices;
  return texts * PixelRatio.getFontScale() + (hasReviews ? GAP + STARS_HEIGHT : 0);
}
