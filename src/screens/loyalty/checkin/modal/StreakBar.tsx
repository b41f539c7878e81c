import { StyleSheet, View } from 'react-native';
import { dailyCheckIn_pointsIcon, loyaltyDailyLoginCheckIcon } from '@/components/loyalty/icons';
import { ScrollView } from '@/components/ui/ScrollView';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { LoyaltyDailyLoginData } from '@/services/loyalty/types';
import { accentOnPage } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { LoyaltyBaseLineProgress } from '../../cards/LoyaltyBaseLineProgress';
import { useGrowing } from '../../cards/useGrowing';
import { daysOf, type CheckInDay } from '../daysOf';

const HEIGHT = 22;

/** The days of a cycle, and a bar that grows over those that are done. */
export function StreakBar({ data }: { data: LoyaltyDailyLoginData }) {
  const { theme } = useTheme();
  const days = daysOf(data);
  const end = useGrowing(days.filter(({ isDone }) => isDone).length / (days.length || 1));
  const color = accentOnPage(theme);
  if (days.length === 0) return null;
  return (
    <ScrollView horizontal contentContainerStyle={styles.wide}>
      <View style={styles.days}>
        <View style={styles.bar}>
          <LoyaltyBaseLineProgress
            end={end}
            strokeWidth={HEIGHT}
            strokeColor={theme.divide_color}
            streakColor={color}
          />
        </View>
        {days.map((day) => (
          <ProgressBarItem key={day.id} {...day} color={color} />
        ))}
      </View>
    </ScrollView>
  );
}

function ProgressBarItem({ day, isDone, isLast, color }: CheckInDay & { color: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={styles.day}>
      <Typography
        lineHeight={18}
        fontWeight={600}
        textAlign="center"
        maxFontSizeMultiplier={1.4}
        color={isDone ? color : theme.secondary_text_color}
      >
        {`${t('integrations:login_day')}\n${day}`}
      </Typography>
      <View style={styles.marker}>
        {isDone ? (
          <SvgText
            xml={loyaltyDailyLoginCheckIcon}
            fill={readableOn(color, colors.white)}
            aria-label={t('integrations:gift_collected')}
          />
        ) : (
          isLast && (
            <SvgText
              xml={dailyCheckIn_pointsIcon}
              width={16}
              height={16}
              fill={theme.secondary_text_color}
            />
          )
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { flexGrow: 1 },
  days: { flexGrow: 1, flexDirection: 'row', paddingVertical: 12 },
  bar: { position: 'absolute', bottom: 12, start: 0, end: 0 },
  day: { flex: 1, minWidth: 36, alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  marker: { height: HEIGHT, justifyContent: 'center' },
});
