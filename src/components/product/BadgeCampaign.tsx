import type { Product } from '@/services/products/types';
import { useTheme } from '@/theme/theme';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { BadgeLabel } from './BadgeLabel';

type Ids = (number | string)[];

/** The badge that a campaign puts on the products it is about. */
export interface CampaignBadge {
  content?: string;
  text_color?: string;
  background_color?: string;
  /** Whether product cards show it; a product's own page always does. */
  is_enabled?: boolean;
  /** The corner of a card's picture. */
  position?: string;
  discount_detail?: { products?: Ids | null; collections?: Ids | null } | null;
}

interface BadgeCampaignProps {
  badgeCampaign?: CampaignBadge | null;
  product?: Product;
  /** Of the picture or page that the badge stands on; the badge takes half of it. */
  borderRadius?: number;
}

const holds = (ids: Ids | null | undefined, id: string) =>
  ids?.some((each) => cleanShopifyPrefix(each) === cleanShopifyPrefix(id));

/** Shopify takes nothing off a gift card for being in a collection. */
const isAbout = ({ discount_detail }: CampaignBadge, product: Product) =>
  holds(discount_detail?.products, product.id) ||
  (!product.isGiftCard &&
    product.collections?.nodes.some(({ id }) => holds(discount_detail?.collections, id)));

export function BadgeCampaign({ badgeCampaign, product, borderRadius }: BadgeCampaignProps) {
  const { theme } = useTheme();
  if (!badgeCampaign || !product || !isAbout(badgeCampaign, product)) return null;
  const { content = '', text_color: color, background_color } = badgeCampaign;
  const look = theme.elements?.product_item?.elements?.badge?.settings;
  return (
    <BadgeLabel settings={{ ...look, color, background_color }} borderRadius={borderRadius}>
      {content}
    </BadgeLabel>
  );
}
