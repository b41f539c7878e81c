import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { AlertSheet } from '@/components/ui/AlertModal';
import { useTranslation } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { useOnce } from '@/utils/once';
import { useIsOpen } from '@/utils/useIsOpen';
import { discardPicture } from '../icons';
import { brandingDocument } from './branding/brandingDocument';
import { navigationDocument } from './navigation/navigationDocument';

const documents = { branding: brandingDocument, navigation: navigationDocument };

interface DiscardChangesModalProps {
  /** Whose unsaved changes are meant. Those that are being previewed go as well. */
  type: keyof typeof documents;
  /** Once they are gone. */
  onConfirm?: () => void;
}

/** Asks before unsaved changes are thrown away. */
export const DiscardChangesModal = NiceModal.create(
  ({ type, onConfirm }: DiscardChangesModalProps) => {
    const { t } = useTranslation();
    const modal = useModal();
    const isOpen = useIsOpen(modal.visible);
    const [isReading, setReading] = useState(false);
    const close = () => void modal.hide();

    const discard = useOnce(async () => {
      const { previewDataMode } = useUtilsStore.getState();
      const meant = [...new Set([type, previewDataMode || type])].map((name) => documents[name]);
      setReading(true);
      try {
        // a save without an answer may have gone through: then there is nothing left to discard
        await Promise.all(meant.map(({ ready }) => ready()));
        if (!isOpen.current) return;
        const isDiscarded = meant.map((document) => document.discard()).includes(true);
        onConfirm?.();
        close();
        toast.show({
          message: t(isDiscarded ? 'zudovod:toast_discard' : 'zudovod_design:toast_settings_saved'),
        });
      } catch (error) {
        if (isOpen.current) toastErrorAPI(error);
      } finally {
        setReading(false);
      }
    });
    return (
      <AlertSheet
        image={discardPicture}
        title={t('zudovod:modal_discard_title')}
        message={t('zudovod:modal_discard_description')}
        buttonGroup={[
          { title: t('zudovod:modal_discard_button2'), isLoading: isReading, onPress: discard },
          { title: t('zudovod:modal_discard_button1'), variant: 'plain', onPress: close },
        ]}
      />
    );
  },
);
