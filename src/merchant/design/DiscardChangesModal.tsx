import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { AlertSheet } from '@/components/ui/AlertModal';
import { useTranslation } from '@/i18n/translator';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import { toast } from '@/stores/toast';
import { useUtilsStore } from '@/stores/utilsStore';
import { discardPicture } from '../icons';

interface DiscardChangesModalProps {
  /** Whose unsaved changes are meant. Those that are being previewed go as well. */
  type: 'branding' | 'navigation';
  /** Once they are gone. */
  onConfirm?: () => void;
}

/** Puts the saved copies back into the drafts. */
function discard(type: DiscardChangesModalProps['type']) {
  const types = [type, useUtilsStore.getState().previewDataMode];
  const { brandingBase, replaceBrandingDraft } = useAdminBrandingStore.getState();
  if (types.includes('branding') && brandingBase) replaceBrandingDraft(brandingBase);
  const { navigationBase, replaceNavigationDraft } = useAdminNavigationStore.getState();
  if (types.includes('navigation') && navigationBase) replaceNavigationDraft(navigationBase);
}

/** Asks before unsaved changes are thrown away. */
export const DiscardChangesModal = NiceModal.create(
  ({ type, onConfirm }: DiscardChangesModalProps) => {
    const { t } = useTranslation();
    const modal = useModal();
    const close = () => void modal.hide();
    const confirm = () => {
      discard(type);
      onConfirm?.();
      close();
      toast.show({ message: t('zudovod:toast_discard') });
    };
    return (
      <AlertSheet
        image={discardPicture}
        title={t('zudovod:modal_discard_title')}
        message={t('zudovod:modal_discard_description')}
        buttonGroup={[
          { title: t('zudovod:modal_discard_button2'), onPress: confirm },
          { title: t('zudovod:modal_discard_button1'), variant: 'plain', onPress: close },
        ]}
      />
    );
  },
);
