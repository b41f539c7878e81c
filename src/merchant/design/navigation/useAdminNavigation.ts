import NiceModal from '@ebay/nice-modal-react';
import { useMemo } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import { useDesignDocument } from '../services/useDesignDocument';
import { navigationDocument, saveNavigation } from './navigationDocument';

/** The shop's bottom bar and side menu: as the server has them, and as the merchant is editing them. */
export function useAdminNavigation() {
  const { isLoading, isSaving, hasFailed, refetch } = useDesignDocument(navigationDocument);
  const bottom_bar = useAdminNavigationStore((state) => state.bottomBarDraft);
  const side_menu = useAdminNavigationStore((state) => state.sideMenuDraft);
  const adminNavigation = useAdminNavigationStore((state) => state.navigationBase);
  const isChangeData = useMemo(
    () =>
      adminNavigation !== undefined &&
      navigationDocument.isChanged({ bottom_bar, side_menu }, adminNavigation),
    [bottom_bar, side_menu, adminNavigation],
  );
  return {
    /** The saved navigation; nothing until it has been read. */
    adminNavigation,
    isLoading,
    hasFailed,
    refetch,
    isUpdateNavigation: isSaving,
    isChangeData,
    onUpdateAdminNavigation: saveNavigation,
    resetAdminNavigation: navigationDocument.discard,
    onDiscard,
  };
}

const onDiscard = () =>
  void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, { type: 'navigation' });
