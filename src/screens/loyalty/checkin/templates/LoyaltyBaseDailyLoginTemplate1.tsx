import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { CheckInFrame, useCellWidth, type CheckInProps } from '../CheckInFrame';
import { daysOf, type CheckInDay } from '../daysOf';
import { RewardIcon, Shade } from '../RewardIcon';
import { TodayRays } from '../TodayRays';

const ORANGE = '#FF9A00';
const DEEP = '#B34700';

/** An orange calendar of four columns. */
export const LoyaltyBaseDailyLoginTemplate1 = ({ data, ...frame }: CheckInProps) => (
  <CheckInFrame {...frame} titleColor={DEEP} buttonColor={ORANGE} background="#F6F6FA">
    {daysOf(data).map((day) => (
      <Template1Item key={day.id} {...day} />
    ))}
  </CheckInFrame>
);

function Template1Item({ day, title, type, isDone, isNext }: CheckInDay) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const width = useCellWidth(4);
  const ink = isNext || isDone ? '#FFFFFF' : DEEP;
  return (
    <View
      style={[styles.cell, { width, minHeight: width * 1.25, borderRadius: theme.border_radius }]}
    >
      <Typography
        fontSize={12}
        lineHeight={18}
        fontWeight={600}
        textAlign="center"
        maxFontSizeMultiplier={1.4}
        color={isNext ? '#FFFFFF' : '#3D1800'}
        style={[styles.bar, { backgroundColor: isNext ? DEEP : ORANGE }]}
      >
        {`${t('integrations:login_day')} ${day}`}
      </Typography>
      <View style={styles.gift}>
        {isNext && <TodayRays color="#C84E00" />}
        {isDone && <Shade />}
        <RewardIcon type={type} isDone={isDone} color={ink} />
        <Typography
          fontSize={11.5}
          lineHeight={15}
          fontWeight={600}
          textAlign="center"
          numberOfLines={2}
          maxFontSizeMultiplier={1.4}
          color={ink}
        >
          {title}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { overflow: 'hidden', borderWidth: 1, borderColor: '#FA7D2C', backgroundColor: '#FFF7DE' },
  bar: { paddingVertical: 3 },
  gift: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 1,
  },
});
