import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { StatusFulfillment, type StatusCode } from '@/services/orders/orderStatus';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

/** How far an order has come. The dot shows the state's colour where its text could not be read in it. */
export function StatusBadge({ status }: { status: StatusCode }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { title, color } = StatusFulfillment[status];
  return (
    <HStack gap={6} style={styles.badge}>
      <View style={[styles.dot, { backgroundColor: color, borderColor: theme.border }]} />
      <Typography fontWeight={600} color={readableOn(theme.background, color)} style={styles.badge}>
        {t(title)}
      </Typography>
    </HStack>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
