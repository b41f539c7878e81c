import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { AlertSheet } from '@/components/ui/AlertModal';
import { useTranslation } from '@/i18n/translator';
import { cautionPicture } from '../icons';
import type { CampaignId } from '../services/campaigns/types';
import { useNotificationActions } from '../services/campaigns/useNotificationActions';

/** Asks before a campaign goes for good. After a failure the question stays, for another try. */
export const DeleteNotificationModal = NiceModal.create(
  ({ notificationId, onDeleted }: { notificationId: CampaignId; onDeleted?: () => void }) => {
    const { t } = useTranslation();
    const modal = useModal();
    const { deleteNotification, isDeleteNotification } = useNotificationActions();
    const close = () => void modal.hide();
    const onSuccess = () => {
      close();
      onDeleted?.();
    };
    return (
      <AlertSheet
        image={cautionPicture}
        title={t('zudovod_notif:modal_delete')}
        message={t('zudovod_notif:modal_delete_description')}
        buttonGroup={[
          {
            title: t('zudovod_notif:modal_delete_button1'),
            variant: 'danger',
            isLoading: isDeleteNotification,
            onPress: () => deleteNotification(notificationId, { onSuccess }),
          },
          { title: t('zudovod_notif:modal_delete_button2'), variant: 'plain', onPress: close },
        ]}
      />
    );
  },
);
