import { StyleSheet, View } from 'react-native';
import { CodeTag } from '@/components/loyalty/rewards/CodeTag';
import { RewardStamp } from '@/components/loyalty/rewards/RewardStamp';
import { UsageBadge } from '@/components/loyalty/rewards/UsageBadge';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/CheckBox';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import { copyCode } from '@/services/loyalty/copyCode';
import type { LoyaltyReward } from '@/services/loyalty/types';
import { useTheme } from '@/theme/theme';

interface CartRewardItemProps {
  item: LoyaltyReward;
  isChosen: boolean;
  /** While the cart's codes change. */
  disabled: boolean;
  onChange: () => void;
  /** Opens what there is to know about the reward. */
  onOpen: () => void;
}

/** A reward that the cart can have. */
export function CartRewardItem({
  item,
  isChosen,
  disabled,
  onChange,
  onOpen,
}: CartRewardItemProps) {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const { code, title = '', type, metadata } = item;
  const expiration = dayLocalize(metadata?.expiredAt, 'MMM D, YYYY');
  return (
    <View style={[styles.row, { backgroundColor: darkMode ? theme.divide_color : '#EFEFEF' }]}>
      <TouchableOpacity onPress={onOpen} style={styles.reward}>
        <RewardStamp type={type} />
        <View style={styles.texts}>
          <Typography fontWeight={500} numberOfLines={2}>
            {title}
          </Typography>
          <CodeTag code={code} />
          {expiration ? (
            <Typography fontSize={10} colorVariant="secondary">
              {`${t('integrations:expiration')}: ${expiration}`}
            </Typography>
          ) : null}
        </View>
      </TouchableOpacity>
      <Button
        variant="plain"
        title={t('integrations:button_copy_code')}
        accessibilityLabel={`${t('integrations:button_copy_code')}, ${title}`}
        textStyle={styles.copy}
        disabled={disabled || !code}
        onPress={() => void copyCode(code)}
      />
      <CheckBox
        checked={isChosen}
        accessibilityLabel={title || code}
        disabled={disabled || !code}
        onPress={onChange}
      />
      <UsageBadge count={Number(metadata?.maxUsage) || 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 12, borderRadius: 4 },
  reward: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  texts: { flex: 1, gap: 6 },
  copy: { fontSize: 10 },
});
