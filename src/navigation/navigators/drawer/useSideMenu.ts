import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/translator';
import { useNavigationData } from '@/services/design/useNavigationData';
import { getShopifySideMenu } from '@/services/design/shopifyMenu';
import { navigationSelector, useAppDesignStore } from '@/stores/appDesign';
import type { DesignNavigation } from '@/stores/navigation';
import { formatShopifySideMenu, formatSideMenu } from './menuItems';

type SideMenu = DesignNavigation['side_menu'];

/**
 * The entries of a side menu: the merchant's own, or those of the menu of the shop's website that its
 * settings name.
 */
export function useMenuItems(menu: SideMenu) {
  useTranslation(); // the website's menu is read in the shopper's language
  const handle: string = menu?.settings?.shopify_menu || '';
  const { data, isError, isFetching, refetch } = useQuery({
    ...getShopifySideMenu({ handle, url: menu?.settings?.shopify_menu_url || '' }),
    enabled: handle !== '',
  });
  // formatted anew each time: where an entry leads depends on the shop's home screens and tabs, too
  const items = handle ? formatShopifySideMenu(data) : formatSideMenu(menu?.data);
  return { items, isFetching, hasFailed: handle !== '' && isError, refetch };
}

/** How the side menu looks. A draft that is being previewed has no settings: the published ones stay. */
export function useSideMenu() {
  const published = useAppDesignStore(navigationSelector).side_menu;
  const menu = useNavigationData().side_menu;
  return useMemo(
    () => ({ menu, settings: { ...published?.settings, ...menu?.settings } }),
    [menu, published],
  );
}
