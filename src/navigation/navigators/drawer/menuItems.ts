import { parseLink } from '@/routing/designLinks';
import { lookUpScreen } from '@/routing/linkRoutes';
import type { LinkParams } from '@/routing/pageWords';
import type { RouteName } from '@/routing/routeParams';
import { linkOfShopPage } from '@/routing/shopPage';
import type { ShopifyMenuItem } from '@/services/design/shopifyMenu';
import type { SideMenuItem } from '@/stores/navigation';
import { recordsOf } from '@/utils/records';

/** An entry of the side menu, and where it leads. */
export interface DrawerMenuItem {
  id: string;
  title: string;
  imageUrl?: string;
  redirectPage: string;
  resourceId?: string;
  params?: LinkParams;
  /** The route that it opens; entries that open a sheet or another app have none. */
  screenName?: RouteName;
  items: DrawerMenuItem[];
}

/** An entry without an id has its place in the menu, which stays the same while the menu does. */
const idOf = (id: number | string | undefined, place: number) => String(id ?? `place-${place}`);

/** The menu as the merchant put it together in the app's design. */
export const formatSideMenu = (items?: SideMenuItem[]): DrawerMenuItem[] =>
  recordsOf<SideMenuItem>(items).map(({ id, title, redirect_to, items: below }, place) => {
    const { redirectPage = '', redirectId = '' } = parseLink(redirect_to) ?? {
      redirectPage: redirect_to ? 'none' : '',
    };
    return {
      id: idOf(id, place),
      title: title ?? '',
      redirectPage,
      resourceId: String(redirectId),
      screenName: lookUpScreen({ redirectPage, redirectId })?.screen,
      items: formatSideMenu(below),
    };
  });

/** A menu of the shop's website. What names a thing of the shop leads to it on any of its domains. */
export const formatShopifySideMenu = (items?: ShopifyMenuItem[]): DrawerMenuItem[] =>
  recordsOf<ShopifyMenuItem>(items).map(
    ({ id, title, url, resourceId, imageUrl, items: below }, place) => ({
      ...linkOfShopPage(url ?? '', resourceId ? true : undefined),
      id: idOf(id, place),
      title: title ?? '',
      imageUrl,
      items: formatShopifySideMenu(below),
    }),
  );
