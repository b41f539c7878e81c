import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { markReadAllNotificationAPI } from '@/services/notifications/notificationQueryService';
import { refreshNotifications } from '@/services/notifications/pushNotifications';
import { getReader } from '@/services/notifications/reader';
import { toast } from '@/stores/toast';
import { usePress } from '@/utils/usePress';

/** Asks before all messages count as read. */
export const MarkAllReadSheet = NiceModal.create(() => {
  const { t } = useTranslation();
  const { hide } = useModal();
  const [markAll, isBusy] = usePress(async () => {
    const answer = await markReadAllNotificationAPI(getReader());
    if (answer.data?.status) {
      void hide();
      void refreshNotifications();
      return;
    }
    toast.show({
      message: t('common:try_later'),
      variant: 'danger',
    });
  });
  return (
    <WrapperBottomSheet title={t('notifications:confirm_mark_read')}>
      <View style={styles.buttons}>
        <Button
          fullWidth
          title={t('notifications:confirm_mark_read_button1')}
          isLoading={isBusy}
          onPress={() => void markAll()}
        />
        <Button
          fullWidth
          variant="plain"
          title={t('notifications:confirm_mark_read_button2')}
          onPress={() => void hide()}
        />
      </View>
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({ buttons: { gap: 16 } });
