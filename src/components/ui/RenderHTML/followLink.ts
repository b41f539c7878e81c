import { navigateInApp } from '@/routing/designLinks';
import { linkOfShopPage } from '@/routing/shopPage';

/** A link to the shop's own product, collection or article opens that screen; any other page opens by itself. */
export function followLink(address: string) {
  const link = linkOfShopPage(address);
  navigateInApp({ ...link, redirectId: link.resourceId });
}
