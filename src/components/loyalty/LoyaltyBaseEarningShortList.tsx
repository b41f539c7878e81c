import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { sortListEarningPointByRewardValue } from '@/services/loyalty/sortListEarningPointByRewardValue';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { useLoyaltyEarning } from '@/services/loyalty/useLoyaltyEarning';
import { LoyaltyBaseEarningItem } from './LoyaltyBaseEarningItem';
import { ShortListFrame } from './ShortListFrame';
import { SkeletonLoyaltyBaseEarningItem } from './skeletons';

const isJoining = ({ event }: LoyaltyEarningRule) => event === 'create_account';

/** Joining comes first, then what earns most. */
function firstThree(rules: LoyaltyEarningRule[]) {
  const sorted = sortListEarningPointByRewardValue(rules);
  return [...sorted.filter(isJoining), ...sorted.filter((rule) => !isJoining(rule))].slice(0, 3);
}

/** The best ways to earn points; nothing in a programme without any. */
export function LoyaltyBaseEarningShortList() {
  const { t } = useTranslation();
  const { listEarningPoint = [], isLoyaltyEarningPointFetching } = useLoyaltyEarning();
  if (!isLoyaltyEarningPointFetching && listEarningPoint.length === 0) return null;
  return (
    <ShortListFrame
      title={t('integrations:earn_point')}
      onViewAll={() => navigate('LoyaltyBaseEarningScreen')}
    >
      {isLoyaltyEarningPointFetching ? (
        <SkeletonLoyaltyBaseEarningItem />
      ) : (
        <View style={styles.rows}>
          {firstThree(listEarningPoint).map((rule) => (
            <LoyaltyBaseEarningItem key={rule.id} {...rule} />
          ))}
        </View>
      )}
    </ShortListFrame>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
