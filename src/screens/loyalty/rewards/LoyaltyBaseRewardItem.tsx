import { StyleSheet, View } from 'react-native';
import { CodeTag } from '@/components/loyalty/rewards/CodeTag';
import { RewardStamp } from '@/components/loyalty/rewards/RewardStamp';
import { UsageBadge } from '@/components/loyalty/rewards/UsageBadge';
import { useLoyaltyBaseRewardItem } from '@/components/loyalty/rewards/useLoyaltyBaseRewardItem';
import { Button } from '@/components/ui/Button';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import type { LoyaltyReward } from '@/services/loyalty/types';
import { useTheme } from '@/theme/theme';

/** A reward that the customer owns: opens what there is to know about it, copies its code or uses it. */
export function LoyaltyBaseRewardItem({ reward }: { reward: LoyaltyReward }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const item = useLoyaltyBaseRewardItem(reward);
  const { code, type, metadata } = reward;
  const title = item.titleData;
  const name = title || code;
  const expiration = dayLocalize(metadata?.expiredAt, 'MMM DD, YYYY');
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: theme.divide_color, borderRadius: theme.border_radius },
      ]}
    >
      <TouchableOpacity onPress={item.handlePressItem} style={styles.reward}>
        <RewardStamp type={type} />
        <View style={styles.texts}>
          {title ? (
            <Typography fontWeight={500} lineHeight={21} numberOfLines={2}>
              {title}
            </Typography>
          ) : null}
          <CodeTag code={code} />
          {expiration ? (
            <Typography fontSize={10} colorVariant="secondary">
              {`${t('storefront:expiration')}: ${expiration}`}
            </Typography>
          ) : null}
        </View>
      </TouchableOpacity>
      {code ? (
        <View style={styles.actions}>
          <Button
            variant="plain"
            title={t('storefront:button_copy_code')}
            accessibilityLabel={`${t('storefront:button_copy_code')}, ${name}`}
            textStyle={styles.label}
            onPress={item.handleClickCopyCode}
          />
          <Button
            variant="secondary"
            title={t('storefront:button_use')}
            accessibilityLabel={`${t('storefront:button_use')}, ${name}`}
            isLoading={item.isUseLoading}
            textStyle={styles.label}
            style={styles.use}
            onPress={() => void item.handlePressUse()}
          />
        </View>
      ) : null}
      <UsageBadge count={Number(metadata?.maxUsage) || 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  // buttons of large letters stand below the reward
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingEnd: 12 },
  reward: {
    flexGrow: 1000,
    flexShrink: 1,
    flexBasis: '60%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  texts: { flex: 1, gap: 4, paddingVertical: 8 },
  actions: { flexGrow: 1, alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { fontSize: 12 },
  use: { minHeight: 32, paddingHorizontal: 12 },
});
