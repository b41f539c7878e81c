import { navigateInApp } from '@/routing/designLinks';
import { linkOfShopPage } from '@/routing/shopPage';

/** A link to the shop's own product, collection or article opens that screen; any other page opens by itself. */
export function followLink(address: string, shopAddress: string) {
  const link = address.startsWith(`${shopAddress}/`) ? linkOfShopPage(address) : undefined;
  navigateInApp(
    link
      ? { ...link, redirectId: link.resourceId }
      : { redirectPage: 'external_url', redirectId: address },
  );
}
