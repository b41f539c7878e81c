import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { scheduleText } from '../services/campaigns/scheduleTime';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';

/** Zone and time at which a push goes out; each opens the screen that changes it. */
export function ScheduleCalendar() {
  const { t } = useTranslation();
  const { timezone, schedule_time } = useAdminNotificationStore((state) => state.sendPayload);
  return (
    <View style={styles.rows}>
      <Row
        label={t('zudovod_notif:timezone')}
        text={timezone ? t(timezone) : t('zudovod:select_time_zone')}
        onPress={() => navigate('TimezoneNotificationScreen')}
      />
      <Row
        label={t('zudovod:select_date')}
        text={scheduleText(schedule_time)}
        onPress={() => navigate('DateTimeNotificationScreen')}
      />
    </View>
  );
}

const Row = ({ label, text, onPress }: { label: string; text: string; onPress: () => void }) => (
  <TouchableOpacity aria-label={`${label}, ${text}`} onPress={onPress} style={styles.row}>
    <Typography style={styles.text}>{text}</Typography>
    <Icon name="chevron-right" size={20} color={colors.gray700} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray400,
    backgroundColor: colors.white,
  },
  text: { flex: 1 },
});
