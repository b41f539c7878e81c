import NiceModal from '@ebay/nice-modal-react';
import { useIsMutating, useQuery } from '@tanstack/react-query';
import { useLayoutEffect, useMemo } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { useAdminBrandingStore, type BrandingDraft } from '@/stores/adminBranding';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { isSameValue } from '@/utils/keepEdits';
import { recordOf } from '@/utils/records';
import { adminDesignQueryService } from '../services/adminDesignQueryService';
import { brandingSaveKey, saveBranding } from './saveBranding';

/** How the shop's app looks: as the server has it, and as the merchant is editing it. */
export function useAdminBranding() {
  const { data, isLoading, isFetching, isError, refetch } = useQuery(
    adminDesignQueryService.branding(),
  );
  const saved = recordOf<BrandingDraft>(data?.data?.data);
  useLayoutEffect(() => {
    if (saved) useAdminBrandingStore.getState().loadBrandingDraft(saved);
  }, [saved]);

  const brandingDraft = useAdminBrandingStore((state) => state.brandingDraft);
  const adminBranding = useAdminBrandingStore((state) => state.brandingBase);
  const isChangeData = useMemo(
    () => adminBranding !== undefined && !isSameValue(brandingDraft, adminBranding),
    [brandingDraft, adminBranding],
  );
  const shopDomain = useShopAdminStore((state) => state.shopAdminPreview?.shopDomain);
  const isUpdateBranding = useIsMutating({ mutationKey: brandingSaveKey(shopDomain) }) > 0;

  return {
    brandingDraft,
    /** The saved branding; nothing until it has been read. */
    adminBranding,
    isLoadingBranding: isLoading,
    /** The branding could not be read, and is not being asked for again. */
    hasFailed: !adminBranding && !isFetching && (isError || data !== undefined),
    refetch,
    isUpdateBranding,
    isChangeData,
    onUpdateBranding: saveBranding,
    onDiscard,
  };
}

const onDiscard = () => void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, { type: 'branding' });
