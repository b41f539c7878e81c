import NiceModal from '@ebay/nice-modal-react';
import { useIsMutating, useQuery } from '@tanstack/react-query';
import { useLayoutEffect, useMemo } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import type { DesignNavigation } from '@/stores/navigation';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { recordOf } from '@/utils/records';
import { adminDesignQueryService } from '../services/adminDesignQueryService';
import { formatAdminNavigation, isChanged } from './navigationForm';
import { navigationSaveKey, saveNavigation } from './saveNavigation';

/** The shop's bottom bar and side menu: as the server has them, and as the merchant is editing them. */
export function useAdminNavigation() {
  const { data, isFetching, isError, refetch } = useQuery(adminDesignQueryService.navigation());
  const answer = recordOf<DesignNavigation>(data?.data?.data);
  const adminNavigation = useMemo(() => answer && formatAdminNavigation(answer), [answer]);
  useLayoutEffect(() => {
    if (adminNavigation) useAdminNavigationStore.getState().loadNavigationDraft(adminNavigation);
  }, [adminNavigation]);

  const bottom_bar = useAdminNavigationStore((state) => state.bottomBarDraft);
  const side_menu = useAdminNavigationStore((state) => state.sideMenuDraft);
  const base = useAdminNavigationStore((state) => state.navigationBase);
  const isChangeData = useMemo(
    () => base !== undefined && isChanged({ bottom_bar, side_menu }, base),
    [bottom_bar, side_menu, base],
  );
  const shopDomain = useShopAdminStore((state) => state.shopAdminPreview?.shopDomain);
  const isUpdateNavigation = useIsMutating({ mutationKey: navigationSaveKey(shopDomain) }) > 0;

  return {
    adminNavigation,
    /** The navigation could not be read, and is not being asked for again. */
    hasFailed: !adminNavigation && !isFetching && (isError || data !== undefined),
    refetch,
    isUpdateNavigation,
    isChangeData,
    onUpdateAdminNavigation: saveNavigation,
    onDiscard,
  };
}

/** Drops all unsaved edits. */
export function resetAdminNavigation() {
  const { navigationBase, replaceNavigationDraft } = useAdminNavigationStore.getState();
  if (navigationBase) replaceNavigationDraft(navigationBase);
}

const onDiscard = () =>
  void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, { type: 'navigation' });
