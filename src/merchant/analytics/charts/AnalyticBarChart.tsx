import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { ChartData } from '../../services/analytics/readChart';

/** Percent of the row that the longest bar takes; the words have the rest. */
const LONGEST = 40;

/** A bar for each series, with its only number beside it. */
export function AnalyticBarChart({
  series,
  write,
}: ChartData & { write: (value: number) => string }) {
  const { t } = useTranslation();
  const highest = Math.max(...series.map(({ values }) => values[0] ?? 0)) || 1;
  return (
    <View style={styles.groups}>
      {series.map(({ name, color, values: [value = 0, sessions, users] }) => (
        <View key={name} style={styles.group}>
          <Typography fontSize={12} color={colors.gray900}>
            {t(name)}
          </Typography>
          <HStack gap={8}>
            <View
              style={[
                styles.bar,
                { backgroundColor: color, width: `${Math.max(1, (LONGEST * value) / highest)}%` },
              ]}
            />
            <Typography color={colors.gray1000} style={styles.words}>
              {write(value)}
              {users === undefined
                ? null
                : ` (${t('zudovod_analytics:sessions_and_users', { sessions, users })})`}
            </Typography>
          </HStack>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 16 },
  group: { gap: 4 },
  bar: { height: 20, borderRadius: 2 },
  words: { flexShrink: 1 },
});
