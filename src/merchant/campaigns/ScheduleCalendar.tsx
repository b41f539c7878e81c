import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { getOffset } from '@/i18n/dateHelpers';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { scheduleText } from '../services/campaigns/scheduleTime';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';

/** Zone and time at which a push goes out; each opens the screen that changes it. */
export function ScheduleCalendar({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { timezone, schedule_time } = useAdminNotificationStore((state) => state.sendPayload);
  return (
    <View style={styles.rows}>
      <Row
        label={t('zudovod_notif:timezone')}
        text={timezone && getOffset(timezone) ? t(timezone) : t('zudovod:select_time_zone')}
        disabled={disabled}
        onPress={() => navigate('TimezoneNotificationScreen')}
      />
      <Row
        label={t('zudovod:select_date')}
        text={scheduleText(schedule_time)}
        disabled={disabled}
        onPress={() => navigate('DateTimeNotificationScreen')}
      />
    </View>
  );
}

interface RowProps {
  label: string;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

const Row = ({ label, text, ...press }: RowProps) => (
  <TouchableOpacity aria-label={`${label}, ${text}`} {...press} style={styles.row}>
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
