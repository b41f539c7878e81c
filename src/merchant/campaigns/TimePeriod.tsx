import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Dropdown } from '@/components/ui/Dropdown';
import { HStack } from '@/components/ui/HStack';
import { silentOnPhones } from '@/components/ui/named';
import { TextInput } from '@/components/ui/TextInput';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';

interface TimePeriodProps {
  /** What the time is counted from. */
  label: string;
  isLocked: boolean;
}

/** How long after its trigger an automated campaign goes out. */
export function TimePeriod({ label, isLocked }: TimePeriodProps) {
  const { t } = useTranslation();
  const { timer, time_unit } = useAdminNotificationStore((state) => state.sendPayload);
  const { setSendPayload } = useAdminNotificationStore.getState();
  return (
    <Card style={styles.card} containerStyle={styles.content}>
      <Typography {...silentOnPhones} lineHeight={20} color={colors.gray1000}>
        {label}
      </Typography>
      <HStack gap={12}>
        <TextInput
          type="number"
          accessibilityLabel={label}
          value={String(timer ?? '')}
          disabled={isLocked}
          containerStyle={styles.number}
          inputStyle={isLocked && styles.locked}
          onChangeValue={(text) => setSendPayload({ timer: text })}
        />
        <View style={styles.unit}>
          <Dropdown
            aria-label={t('zudovod_notif:select_unit')}
            value={time_unit}
            disabled={isLocked}
            onChangeValue={(unit) => setSendPayload({ time_unit: unit })}
            options={[
              { label: t('zudovod_notif:minute_capitalized'), value: 'minute' },
              { label: t('zudovod_notif:hour_capitalized'), value: 'hour' },
              { label: t('zudovod_notif:day_capitalized'), value: 'day' },
            ]}
          />
        </View>
      </HStack>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.gray300, boxShadow: undefined },
  content: { gap: 12 },
  number: { flex: 1 },
  locked: { backgroundColor: colors.gray300 },
  unit: { flex: 1 },
});
