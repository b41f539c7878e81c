import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoyaltyBaseEarningItem } from '@/components/loyalty/LoyaltyBaseEarningItem';
import { SkeletonLoyaltyBaseEarningItem } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { FlatList } from '@/components/ui/FlatList';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { sortListEarningPointByRewardValue } from '@/services/loyalty/sortListEarningPointByRewardValue';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { useLoyaltyEarning } from '@/services/loyalty/useLoyaltyEarning';

/** The sections, in their order. */
const HEADINGS = {
  video: 'integrations:watch_video',
  social: 'integrations:social_media',
  product: 'integrations:share_product_from_mobile',
  account: 'integrations:account_activity',
  profile: 'integrations:complete_profile',
  purchase: 'integrations:order_complete',
  birthday: 'integrations:happy_birthday',
  newsletter: 'integrations:subscribe_for_newsletter',
  notification: 'integrations:allow_mobile_notifications',
};

interface Section {
  heading?: string;
  rules: LoyaltyEarningRule[];
}

/** Apps that sort their rules into groups get a section for each; else the rules stand as they come. */
function sectionsOf(rules: LoyaltyEarningRule[]): Section[] {
  if (!rules.some(({ group }) => group)) return rules.length > 0 ? [{ rules }] : [];
  return Object.entries(HEADINGS)
    .map(([name, heading]) => ({
      heading,
      rules: sortListEarningPointByRewardValue(rules.filter(({ group }) => group === name)),
    }))
    .filter((section) => section.rules.length > 0);
}

/** Every way to earn points in the shop. */
export function LoyaltyBaseEarningScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const earning = useLoyaltyEarning({ isAnew: true });
  const refetch = () => void earning.refetchLoyaltyEarningPoint();

  if (earning.hasLoyaltyEarningPointFailed) return <Apology onRetry={refetch} />;
  if (earning.isLoyaltyEarningPointLoading)
    return (
      <View style={styles.content}>
        <SkeletonLoyaltyBaseEarningItem length={12} />
      </View>
    );
  return (
    <FlatList
      data={sectionsOf(earning.listEarningPoint ?? [])}
      keyExtractor={({ heading = '' }) => heading}
      renderItem={({ item: { heading, rules } }) => (
        <View style={styles.section}>
          {heading ? (
            <Typography role="heading" fontSize={12} fontWeight={600} colorVariant="secondary">
              {t(heading)}
            </Typography>
          ) : null}
          {rules.map((rule) => (
            <LoyaltyBaseEarningItem key={rule.id} {...rule} />
          ))}
        </View>
      )}
      ListEmptyComponent={
        <Typography colorVariant="secondary">{t('integrations:empty_earning_ways')}</Typography>
      }
      onRefresh={refetch}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 16, gap: 24 },
  section: { gap: 12 },
});
