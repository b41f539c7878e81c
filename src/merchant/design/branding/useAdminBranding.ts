import NiceModal from '@ebay/nice-modal-react';
import { useMemo } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useDesignDocument } from '../services/useDesignDocument';
import { brandingDocument } from './brandingDocument';

/** How the shop's app looks: as the server has it, and as the merchant is editing it. */
export function useAdminBranding() {
  const { isLoading, isSaving, hasFailed, refetch } = useDesignDocument(brandingDocument);
  const brandingDraft = useAdminBrandingStore((state) => state.brandingDraft);
  const adminBranding = useAdminBrandingStore((state) => state.brandingBase);
  const isChangeData = useMemo(
    () => adminBranding !== undefined && brandingDocument.isChanged(brandingDraft, adminBranding),
    [brandingDraft, adminBranding],
  );
  return {
    brandingDraft,
    /** The saved branding; nothing until it has been read. */
    adminBranding,
    isLoadingBranding: isLoading,
    hasFailed,
    refetch,
    isUpdateBranding: isSaving,
    isChangeData,
    onUpdateBranding: () => brandingDocument.save(),
    onDiscard,
  };
}

const onDiscard = () => void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, { type: 'branding' });
