import { StyleSheet, View } from 'react-native';
import { loyaltyDailyLoginModalIcon } from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { accentOnPage } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';
import type { CheckInProps } from '../CheckInFrame';
import { StreakBar } from './StreakBar';

/** The oldest look of the modal: how far the streak has come. */
export function LoyaltyBaseDailyLoginModalTemplateBasic({ data, onEarn, isPending }: CheckInProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={styles.frame}>
      <SvgText
        xml={loyaltyDailyLoginModalIcon}
        width={120}
        height={120}
        fill={accentOnPage(theme)}
      />
      <View
        style={[
          styles.streak,
          { borderColor: theme.divide_color, borderRadius: theme.border_radius },
        ]}
      >
        <StreakBar data={data} />
        <Typography textAlign="center" colorVariant="secondary">
          {t('storefront:loyalty_modal_daily_login_title')}
        </Typography>
      </View>
      <Button
        title={t('storefront:loyalty_modal_daily_login_action')}
        isLoading={isPending}
        onPress={onEarn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: 24, padding: 16 },
  streak: { alignSelf: 'stretch', gap: 4, padding: 12, borderWidth: 1 },
});
