import { navigateInApp } from '@/navigation/routing/designLinks';
import { formatShopifyUrl } from '@/navigation/routing/shopAddress';

/** A link to the shop's own product or collection opens that screen; any other page opens by itself. */
export function followLink(address: string, shopAddress: string) {
  const link = address.startsWith(`${shopAddress}/`) ? formatShopifyUrl(address) : undefined;
  navigateInApp(
    link?.screenName
      ? { ...link, redirectId: link.resourceId }
      : { redirectPage: 'external_url', redirectId: address },
  );
}
