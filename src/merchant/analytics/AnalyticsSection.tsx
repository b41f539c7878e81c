import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { shopAdminPreviewSelector, useShopAdminStore } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import type { MetricName } from '../services/analytics/metrics';
import { useFigure } from '../services/analytics/useFigure';
import { useAppStatus } from '../services/useAppStatus';
import { AnalyticItem } from './AnalyticItem';
import { lastWeek, requestOf } from './AnalyticsFrame';
import { useToday } from './useToday';
import { WhenPublished } from './WhenPublished';

const STATISTICS: MetricName[] = ['installs', 'active_users', 'total_orders'];

/** The dashboard's figures of the last seven days. */
export function AnalyticsSection() {
  const { t } = useTranslation();
  const shopify_domain = useShopAdminStore(shopAdminPreviewSelector)?.shopDomain ?? '';
  const request = { ...requestOf(lastWeek(useToday())), shopify_domain };
  const { isPublishedApp, isAccountQN } = useAppStatus();
  // are asked for beside the status of the app, not after it
  useFigure('total_revenues', request);
  useFigure('installs', request);
  useFigure('active_users', request);

  return (
    <View style={styles.section}>
      <HStack gap={8}>
        <Typography role="heading" fontWeight={600} color={colors.gray800} style={styles.title}>
          {t('zudovod_analytics:analytics_over_7_days')}
        </Typography>
        {isPublishedApp && isAccountQN && (
          <Button
            variant="plain"
            title={t('zudovod:button_view_more')}
            textColor={colors.blue700}
            onPress={() => navigate('AnalyticsScreen')}
          />
        )}
      </HStack>
      <WhenPublished>
        <AnalyticItem request={request} chart="total_revenues" statistics={STATISTICS} />
      </WhenPublished>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { flex: 1 },
});
