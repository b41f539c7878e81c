import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { useNotification } from '@/services/notifications/useNotification';
import { useTheme } from '@/theme/theme';
import { EnableNotificationsAlert } from './EnableNotificationsAlert';

const askToMarkAll = () => void NiceModal.show(MODAL_IDS.MarkAllReadSheet);

/** Stays above the messages while they scroll. */
export function NotificationsHead() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { unreadNotification = 0 } = useNotification();
  const isOff = unreadNotification === 0;
  return (
    <View style={{ backgroundColor: theme.background }}>
      <EnableNotificationsAlert />
      <TouchableOpacity
        disabled={isOff}
        accessibilityState={{ disabled: isOff }}
        style={[styles.button, isOff && styles.off]}
        onPress={askToMarkAll}
      >
        <Typography fontSize={12} fontWeight={500}>
          {`${t('notifications:mark_read')} (${unreadNotification})`}
        </Typography>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-end', paddingHorizontal: 16 },
  off: { opacity: 0.5 },
});
