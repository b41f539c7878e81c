import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { formatTimeSlot } from './timeSlots';

interface TimeGridProps {
  times: string[];
  held?: string;
  onHold: (time: string) => void;
}

export function TimeGrid({ times, held, onHold }: TimeGridProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View
      {...arrowsChoose}
      accessibilityRole="radiogroup"
      aria-label={t('cart_checkout:times')}
      style={styles.grid}
    >
      {times.map((time) => {
        const isHeld = time === held;
        const accent = theme.button_background_color;
        return (
          <TouchableOpacity
            key={time}
            accessibilityRole="radio"
            aria-checked={isHeld}
            aria-label={time}
            onPress={() => onHold(time)}
            style={[styles.cell, { borderColor: isHeld ? accent : theme.divide_color }]}
          >
            <Typography
              fontWeight={isHeld ? 500 : 400}
              color={isHeld ? readableOn(theme.background, accent) : theme.secondary_text_color}
              textAlign="center"
            >
              {formatTimeSlot(time)}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // three to a row; large letters take the room of two
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    minHeight: 44,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
});
