import NiceModal from '@ebay/nice-modal-react';
import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { CONFIG, isPublishedBuild } from '@/config/config';
import { MODAL_IDS } from '@/config/modalIds';
import { navigateNow } from '@/routing/navigate';
import { trackInstallation } from '@/services/utils/utilsApi';
import type { ShopInfo } from '@/stores/shopInfo';
import { useShopPreviewStore, type PreviewShop } from '@/stores/shopPreview';
import { initCustomerIOConfig } from './marketingIdentity';
import { checkValidateApp, checkVersionApp, handleInitValid, ShopNotOpened } from './openShop';
import { shopInfoQueryService } from './shopInfoQueryService';
import { switchShop } from './switchShop';
import { storeShopInfo } from './useShopInfo';

interface InitialAppOptions {
  shopifyDomain?: string | null;
  themeId?: PreviewShop['themeId'];
  /** "publish" shows the shop as shoppers see it. */
  mode?: PreviewShop['mode'];
}

/** Milliseconds: the screen behind the question shall stand first. */
const BEFORE_MIGRATION = 300;

const targetShop = (options?: InitialAppOptions): PreviewShop => {
  if (isPublishedBuild())
    return { shopDomain: CONFIG.SHOPIFY_DOMAIN, themeId: null, mode: 'publish' };
  const { shopPreview } = useShopPreviewStore.getState();
  return {
    shopDomain: (options ? options.shopifyDomain : shopPreview?.shopDomain) ?? null,
    themeId: (options ? options.themeId : shopPreview?.themeId) ?? null,
    mode: options?.mode ?? shopPreview?.mode ?? 'preview',
  };
};

/** Opens a shop: asks for its record, checks it and applies it. */
export function useInitialApp() {
  const [validApp, setValidApp] = useState(false);
  const { mutateAsync: askForShop, isPending } = useMutation(shopInfoQueryService.getShopInfo);
  const { mutationKey } = shopInfoQueryService.getShopInfo;
  const isLoadingShopInfoGlobal = useIsMutating({ mutationKey }) > 0;

  /** Completes with the shop's record; fails with `ShopNotOpened`. After the signal an answer changes nothing. */
  const initialApp = async (
    options?: InitialAppOptions,
    signal?: AbortSignal,
  ): Promise<ShopInfo> => {
    const target = targetShop(options);
    const { shopDomain: shopifyDomain, themeId } = target;
    if (!shopifyDomain) throw new ShopNotOpened('Missing shopify_domain');

    const answer = await askForShop({ shopifyDomain, themeId, signal });
    if (signal?.aborted) throw new ShopNotOpened('given up');
    const shopInfo = storeShopInfo(answer, { shopifyDomain });
    if (!shopInfo) throw new ShopNotOpened('no record', answer);
    try {
      checkValidateApp(shopInfo, target);
      checkVersionApp(shopInfo);
    } catch (reason) {
      setValidApp(false);
      throw reason;
    }

    const shop: PreviewShop = {
      ...target,
      shopName: shopInfo.shop.name,
      shopURL: shopInfo.shop.domain_url,
      shopEmail: shopInfo.shop.email,
      shopLogo: shopInfo.android?.app_icon,
    };
    // a start goes on with a look at a theme, which the list need not name
    const { themeId: _looked, ...known } = shop;
    useShopPreviewStore.getState().addToPreviewList(options ? shop : known);

    const accept = () => {
      setValidApp(true);
      handleInitValid(shopInfo, shop);
      if (!shopInfo.preview_app_installation) void trackInstallation();
    };
    if (isPublishedBuild() || shopInfo.used_v3 !== 0) {
      void initCustomerIOConfig(shopInfo);
      accept();
    } else {
      const onUpgradeSuccess = () => {
        accept();
        navigateNow('SplashScreen');
      };
      const question = { shopifyDomain, shopInfo, onUpgradeSuccess };
      setTimeout(() => {
        void NiceModal.show(MODAL_IDS.UpgradeAppDesignModal, question);
        switchShop(null);
      }, BEFORE_MIGRATION);
    }
    return shopInfo;
  };

  return {
    validApp,
    isLoadingShopInfo: isPending,
    isLoadingShopInfoGlobal,
    initialApp,
  };
}
