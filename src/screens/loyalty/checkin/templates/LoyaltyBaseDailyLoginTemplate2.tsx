import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { CheckInFrame, GAP, useCellWidth, type CheckInProps } from '../CheckInFrame';
import { daysOf, type CheckInDay } from '../daysOf';
import { RewardIcon, Shade } from '../RewardIcon';
import { TodayRays } from '../TodayRays';

const BLUE = '#2F6DB8';
const DEEP = '#174E92';

/** A blue calendar whose last gift is twice as wide. */
export function LoyaltyBaseDailyLoginTemplate2({ data, ...frame }: CheckInProps) {
  const { theme, darkMode } = useTheme();
  const color = darkMode ? '#91D1F6' : BLUE;
  return (
    <CheckInFrame {...frame} titleColor={color} buttonColor={BLUE} background={theme.divide_color}>
      {daysOf(data).map((day) => (
        <Template2Item key={day.id} {...day} color={color} />
      ))}
    </CheckInFrame>
  );
}

interface Template2ItemProps extends CheckInDay {
  color: string;
}

function Template2Item({ day, title, type, color, ...is }: Template2ItemProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const single = useCellWidth(4);
  const ink = is.isNext || is.isDone ? '#FFFFFF' : DEEP;
  const text = { fontWeight: 600, textAlign: 'center', maxFontSizeMultiplier: 1.4 } as const;
  return (
    <View style={[styles.cell, { width: is.isLast ? 2 * single + GAP : single }]}>
      <Typography
        {...text}
        fontSize={12}
        lineHeight={18}
        color={is.isDone ? theme.primary_text_color : color}
      >
        {`${t('integrations:login_day')}${day}`}
      </Typography>
      <View style={[styles.box, { minHeight: single * 1.2 }, is.isDone && styles.plain]}>
        <View style={styles.picture}>
          {is.isNext && <TodayRays color={BLUE} />}
          {is.isDone && <Shade />}
          <RewardIcon type={type} isDone={is.isDone} color={ink} size={32} />
          {is.isLast && (
            <Typography
              {...text}
              fontSize={12}
              fontWeight={700}
              numberOfLines={2}
              color={ink}
              style={styles.mega}
            >
              {t('integrations:mega_reward')}
            </Typography>
          )}
        </View>
        <View style={styles.strip}>
          <Typography {...text} fontSize={11.5} lineHeight={14} numberOfLines={2} color="#FFFFFF">
            {title}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { gap: 4 },
  box: {
    flexGrow: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: BLUE,
    backgroundColor: '#91D1F6',
  },
  plain: { borderColor: 'transparent' },
  picture: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 6,
  },
  mega: { flexShrink: 1 },
  strip: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: BLUE,
  },
});
