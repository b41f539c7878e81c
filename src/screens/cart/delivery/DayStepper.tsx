import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import { calendarDay } from '@/services/delivery/calendarDay';
import { useTheme } from '@/theme/theme';

interface DayStepperProps {
  date?: string;
  /** Missing on the first and on the last day. */
  onBack?: () => void;
  onNext?: () => void;
  onPress: () => void;
}

/** The shown day between two arrows. A press on it opens the calendar. */
export function DayStepper({ date = '', onBack, onNext, onPress }: DayStepperProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const arrow = (label: string, isForward: boolean, onStep?: () => void) => (
    <TouchableOpacity
      aria-label={label}
      disabled={!onStep}
      onPress={onStep}
      style={[styles.arrow, !onStep && styles.hidden]}
    >
      <Icon name={isForward ? 'chevron-right' : 'chevron-left'} color={theme.text} />
    </TouchableOpacity>
  );
  return (
    <View style={[styles.box, { borderColor: theme.divide_color }]}>
      {arrow(t('cart_checkout:previous_day'), false, onBack)}
      <TouchableOpacity disabled={!date} onPress={onPress} style={styles.day}>
        <Typography aria-live="polite" fontWeight={500}>
          {dayLocalize(calendarDay(date), 'D MMM YYYY') || date}
        </Typography>
      </TouchableOpacity>
      {arrow(t('cart_checkout:next_day'), true, onNext)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 8 },
  arrow: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  day: { minWidth: 90, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
