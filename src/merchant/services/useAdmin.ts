import { useIsMutating, useMutation, useQuery } from '@tanstack/react-query';
import { watchPlace } from '@/routing/markPlace';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { isSignedOut, toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { askToSignIn } from './askToSignIn';
import { AdminNotOpened, enterShop } from './enterShop';
import { markShop } from './markShop';
import type { Merchant } from './shopAdminApi';
import { shopAdminQueryKeys, shopAdminQueryService } from './shopAdminQueryService';

/** Counts the shops that are asked for: the answer for an earlier one must not win over the later. */
let lastAsked = 0;

const offerPublishing = (availablePublish: boolean) =>
  useUtilsStore.getState().setUtilsStore({ availablePublish });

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
  const { mutateAsync: publishTheme, isPending: isPublishTheme } = useMutation({
    ...shopAdminQueryService.publishTheme(),
    onMutate: () => {
      offerPublishing(false); // what is saved from now on is not in it, and offers it again
      return markShop();
    },
    onSuccess: (_answer, theme_id, isStillOpen) => {
      const { shopAdminPreview, shopDetail: before, setShopDetail } = useShopAdminStore.getState();
      if (isStillOpen() && shopAdminPreview?.shopDomain)
        setShopDetail(shopAdminPreview.shopDomain, { ...before, theme_id });
    },
    onError: (error, _theme, isStillOpen) => {
      if (isStillOpen?.()) offerPublishing(true);
      toastErrorAPI(error);
    },
  });

  /**
   * Completes with the shop's detail once the tabs can be shown. Without a good token it fails, and the
   * sign-in opens. It fails as well for who has gone elsewhere or asked for another shop: then all stays as it was.
   */
  const initialAdmin = async ({ shopify_domain, access_token }: Partial<Merchant>) => {
    const signIn = () => {
      askToSignIn(shopify_domain);
      return new AdminNotOpened('no token');
    };
    if (!shopify_domain || !access_token) throw signIn();
    const merchant = { shopify_domain, access_token };
    const turn = ++lastAsked;
    const { leaving, stopWatching } = watchPlace();
    const { signal } = leaving; // while one shop is asked for, no other can be chosen
    const [answer] = await Promise.allSettled([askForDetail({ ...merchant, signal })]);
    stopWatching();
    if (turn !== lastAsked || signal.aborted) throw new AdminNotOpened('given up');
    if (answer.status === 'rejected') throw isSignedOut(answer.reason) ? signIn() : answer.reason;
    return enterShop(merchant, answer.value.data?.data);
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
