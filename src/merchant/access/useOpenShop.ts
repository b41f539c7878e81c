import NiceModal from '@ebay/nice-modal-react';
import { useState } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import type { PreviewShop } from '@/stores/shopPreview';
import { useAdmin } from '../services/useAdmin';
import { openAdmin } from '../shell/openAdmin';
import { tellWhyNot } from './tellWhyNot';
import { usePreviewShop } from './usePreviewShop';

export type SignInTarget = 'DashboardScreen' | 'AppDesignScreen';
export type Way = 'preview' | SignInTarget;

/** Opens one of the listed shops, one at a time: as shoppers see it, or in the admin tabs. */
export function useOpenShop() {
  const { previewShop } = usePreviewShop();
  const { initialAdmin } = useAdmin();
  const [opening, setOpening] = useState<{ shopDomain: string | null; way: Way }>();

  const run = async ({ shopDomain }: PreviewShop, way: Way, open: () => Promise<void>) => {
    setOpening({ shopDomain, way });
    await open().catch(tellWhyNot);
    setOpening(undefined);
  };
  return {
    opening,
    preview: (shop: PreviewShop, mode?: PreviewShop['mode']) =>
      void run(shop, 'preview', () =>
        previewShop({ shopifyDomain: shop.shopDomain, themeId: shop.themeId, mode }),
      ),
    openTab: (shop: PreviewShop, tab: SignInTarget) => {
      const { shopDomain: shopify_domain, accessToken: access_token } = shop;
      if (!shopify_domain || !access_token)
        return void NiceModal.show(MODAL_IDS.PreviewLoginSheet, {
          shopifyDomain: shopify_domain,
          navigateScreen: tab,
        });
      return void run(shop, tab, async () => {
        await initialAdmin({ shopify_domain, access_token });
        openAdmin(tab);
      });
    },
  };
}
