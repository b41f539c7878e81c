import { StyleSheet, View } from 'react-native';
import {
  loyaltyDailyLoginCheckedIcon,
  loyaltyDailyLoginFinalDayIcon,
  loyaltyDailyLoginUncheckedIcon,
} from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { accentOnPage } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import type { CheckInProps } from '../CheckInFrame';
import { daysOf, type CheckInDay } from '../daysOf';

/** The oldest look: a strip of days in the shop's own colours. */
export function LoyaltyBaseDailyLoginTemplateBasic({ data, onEarn, isPending }: CheckInProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.frame}>
      <Typography
        role="heading"
        fontSize={16}
        lineHeight={24}
        fontWeight={500}
        textAlign="center"
        style={styles.title}
      >
        {t('integrations:log_daily_app_login')}
      </Typography>
      <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.days}>
        {daysOf(data).map((day) => (
          <TemplateBasicItem key={day.id} {...day} />
        ))}
      </ScrollView>
      <Button
        title={t('integrations:button_daily_app_login')}
        isLoading={isPending}
        onPress={onEarn}
      />
    </View>
  );
}

const iconOf = ({ isLast, isDone }: CheckInDay) => {
  if (isLast) return loyaltyDailyLoginFinalDayIcon;
  return isDone ? loyaltyDailyLoginCheckedIcon : loyaltyDailyLoginUncheckedIcon;
};

function TemplateBasicItem(day: CheckInDay) {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const accent = accentOnPage(theme);
  const color = day.isDone ? accent : darkMode ? '#FFFFFF' : '#4C4C54';
  const text = { color, textAlign: 'center' } as const;
  return (
    <View
      style={[
        styles.day,
        {
          borderRadius: theme.border_radius,
          backgroundColor: day.isDone ? hexToRgba(accent, 0.2) : theme.divide_color,
        },
      ]}
    >
      <Typography {...text} fontSize={16} fontWeight={500}>
        {day.title}
      </Typography>
      <SvgText
        xml={iconOf(day)}
        width={17}
        height={17}
        fill={color}
        aria-label={day.isDone ? t('integrations:gift_collected') : undefined}
      />
      <Typography {...text} fontSize={12} lineHeight={18}>
        {`${t('integrations:login_day')}${day.day}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  title: { marginBottom: 12 },
  strip: { alignSelf: 'stretch', flexGrow: 0, marginBottom: 16 },
  days: { gap: 5, paddingHorizontal: 16, flexGrow: 1, justifyContent: 'center' },
  day: {
    minWidth: 45,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
  },
});
