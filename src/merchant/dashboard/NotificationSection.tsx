import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Typography } from '@/components/ui/Typography';
import { plusIcon } from '@/components/assets/icons';
import { useTranslation } from '@/i18n/translator';
import { upperCase } from '@/i18n/upperCase';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { NotificationsEmpty } from '../campaigns/NotificationsEmpty';
import { useAdminNotification } from '../services/campaigns/useAdminNotification';
import { UNFILTERED } from '../services/campaigns/useAdminNotificationStore';

/** Invites a shop that has never written to its customers to do so. */
export function NotificationSection() {
  const { t } = useTranslation();
  const { notificationList } = useAdminNotification(UNFILTERED);
  if (notificationList?.length !== 0) return null;
  return (
    <View style={styles.section}>
      <Typography role="heading" fontSize={12} fontWeight={600} color={colors.gray800}>
        {upperCase(t('zudovod_notif:push_notif'))}
      </Typography>
      <Card containerStyle={styles.card}>
        <NotificationsEmpty style={styles.invitation} />
        <Button
          title={t('zudovod_notif:create_new')}
          icon={plusIcon}
          iconProps={{ width: 16, height: 16 }}
          onPress={() => navigate('NotificationCreateScreen', { type: 'manual' })}
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  card: { alignItems: 'center', gap: 16 },
  // as high as its words
  invitation: { flex: -1, marginBottom: 0 },
});
