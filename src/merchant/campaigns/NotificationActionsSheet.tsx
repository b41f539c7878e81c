import NiceModal from '@ebay/nice-modal-react';
import { ActionSheet } from '@/components/ui/ActionSheet';
import { useNiceBottomSheet } from '@/components/ui/useNiceBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { toast } from '@/stores/toast';
import { colors } from '@/theme/palette';
import type { CampaignId } from '../services/campaigns/types';
import { DeleteNotificationModal } from './DeleteNotificationModal';

interface NotificationActionsSheetProps {
  notificationId: CampaignId;
  type: 'manual' | 'automated';
  auto_type?: string;
}

/** What a merchant can do with a campaign of the list. */
export const NotificationActionsSheet = NiceModal.create(
  ({ notificationId: id, type, auto_type }: NotificationActionsSheetProps) => {
    const { t } = useTranslation();
    const { modal, bottomSheetRef, onDismiss } = useNiceBottomSheet();
    const close = () => void modal.hide();
    const duplicate = () => {
      toast.show({ message: t('zudovod_notif:toast_notification_duplicated') });
      navigate('NotificationCreateScreen', { id, type, auto_type, duplicate: true });
    };
    return (
      <ActionSheet
        modalRef={bottomSheetRef}
        title={t('zudovod_notif:actions')}
        cancelButtonColor={colors.gray1000}
        bottomSheetProps={{ onDismiss }}
        onDismiss={close}
        items={[
          {
            title: t('zudovod_notif:button_duplicate'),
            color: colors.blue700,
            action: duplicate,
          },
          {
            title: t('zudovod_notif:button_delete'),
            color: colors.red700,
            autoCloseModal: false,
            action: () =>
              void NiceModal.show(DeleteNotificationModal, {
                notificationId: id,
                onDeleted: close,
              }),
          },
        ]}
      />
    );
  },
);
