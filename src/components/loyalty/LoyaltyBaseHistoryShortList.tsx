import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useLoyaltyHistory } from '@/services/loyalty/useLoyaltyHistory';
import { useTheme } from '@/theme/theme';
import { LoyaltyHistoryItem } from './LoyaltyHistoryItem';
import { ShortListFrame } from './ShortListFrame';
import { SkeletonLoyaltyHistoryItem } from './skeletons';

/** The latest changes of the shopper's points; nothing before the first one. */
export function LoyaltyBaseHistoryShortList() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { historyData = [], isLoading, isRefetching } = useLoyaltyHistory();
  const isComing = isLoading || isRefetching;
  if (!isComing && historyData.length === 0) return null;
  return (
    <ShortListFrame
      title={t('integrations:loyalty_history')}
      onViewAll={() => navigate('LoyaltyBaseHistoryScreen')}
    >
      {isComing ? (
        <SkeletonLoyaltyHistoryItem />
      ) : (
        <View
          style={[
            styles.rows,
            { backgroundColor: theme.divide_color, borderRadius: theme.border_radius },
          ]}
        >
          {historyData.slice(0, 5).map((entry, index) => (
            <LoyaltyHistoryItem key={`${entry.createdAt}-${entry.action}-${index}`} {...entry} />
          ))}
        </View>
      )}
    </ShortListFrame>
  );
}

const styles = StyleSheet.create({ rows: { padding: 16, gap: 12 } });
