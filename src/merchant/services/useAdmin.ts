import NiceModal from '@ebay/nice-modal-react';
import { useIsMutating, useMutation, useQuery } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { MODAL_IDS } from '@/config/modalIds';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { AdminNotOpened, enterShop } from './enterShop';
import { rememberShop } from './rememberShop';
import type { Merchant } from './shopAdminApi';
import { shopAdminQueryKeys, shopAdminQueryService } from './shopAdminQueryService';

/** Counts the shops that are asked for: the answer for an earlier one must not win over the later. */
let lastAsked = 0;

/** Opens a shop's admin tabs, and tells of the shop and the theme that they work on. */
export function useAdmin() {
  const shopDetail = useShopAdminStore((state) => state.shopDetail);
  const admin = useShopAdminStore((state) => state.shopAdminPreview);
  const { mutateAsync: askForDetail, isPending: isLoading } = useMutation(
    shopAdminQueryService.getShopDetail(),
  );
  const isLoadingGlobal = useIsMutating({ mutationKey: shopAdminQueryKeys.details() }) > 0;

  const themeId = admin?.themeId || shopDetail?.theme_id || '';
  const theme = useQuery({
    ...shopAdminQueryService.getThemeDetail(themeId),
    enabled: Boolean(themeId),
  });
  const { mutate: publishTheme, isPending: isPublishTheme } = useMutation({
    ...shopAdminQueryService.publishTheme(),
    onMutate: rememberShop,
    onSuccess: (_answer, theme_id, isStillOpen) => {
      const { shopAdminPreview, shopDetail: before, setShopDetail } = useShopAdminStore.getState();
      if (!isStillOpen() || !shopAdminPreview?.shopDomain) return;
      useUtilsStore.getState().setUtilsStore({ availablePublish: false });
      setShopDetail(shopAdminPreview.shopDomain, { ...before, theme_id, publish_changes: 0 });
    },
    onError: toastErrorAPI,
  });

  /**
   * Completes with the shop's detail once the tabs can be shown. Without a good token it fails, and the
   * sign-in opens.
   */
  const initialAdmin = async ({ shopify_domain, access_token }: Partial<Merchant>) => {
    const signIn = () => {
      void NiceModal.show(MODAL_IDS.PreviewLoginSheet, { shopifyDomain: shopify_domain });
      return new AdminNotOpened('no token');
    };
    if (!shopify_domain || !access_token) throw signIn();
    const merchant = { shopify_domain, access_token };
    const turn = ++lastAsked;
    const answer = await askForDetail(merchant).catch((error: unknown) => {
      throw isAxiosError(error) && error.response?.status === 401 ? signIn() : error;
    });
    if (turn !== lastAsked) throw new AdminNotOpened('another shop');
    return enterShop(merchant, answer.data.data);
  };

  return {
    shopDetail,
    themeDetail: theme.data?.data.data,
    isLoading,
    isLoadingGlobal,
    isPublishTheme,
    publishTheme,
    initialAdmin,
  };
}
