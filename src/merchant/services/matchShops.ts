import { useEffect } from 'react';
import { translator } from '@/i18n/translator';
import { deviceLocale } from '@/platform/deviceLocale';
import { navigationRef, rootStack } from '@/routing/navigationRef';
import { areTabsOpen } from '@/routing/side';
import { switchQueries } from '@/services/clients/queryClient';
import { speak } from '@/services/language/loadLocaleResource';
import { isSameShop } from '@/services/shop/sameShop';
import { switchShop } from '@/services/shop/switchShop';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';

/**
 * Merchants' screens ask the previewed shop before that of the admin tabs: while they are in front, no other than the
 * tabs' own may be previewed, and none without tabs.
 */
export function matchShops() {
  const shop = areTabsOpen() ? useShopAdminStore.getState().shopAdminPreview : null;
  const { shopPreview } = useShopPreviewStore.getState();
  if (shopPreview && !isSameShop(shopPreview, shop)) switchShop(null);
}

/** A shop speaks to its shoppers. Its merchant, such as an agency, may not know that language. */
function speakToMerchant() {
  const [language = ''] = translator.language.split('-');
  if (!['en', deviceLocale().language].includes(language)) speak('en');
}

function follow() {
  const root = rootStack();
  if (root?.routes[root.index]?.name !== 'PreviewNavigator') return;
  matchShops();
  speakToMerchant();
  if (!areTabsOpen()) switchQueries(false);
}

/** Keeps the two shops in step, however merchants come back to their side. */
export function useMatchingShops() {
  useEffect(() => {
    follow();
    return navigationRef.addListener('state', follow);
  }, []);
}
