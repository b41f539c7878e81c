import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { CheckInFrame, GAP, useCellWidth, type CheckInProps } from '../CheckInFrame';
import { daysOf, type CheckInDay } from '../daysOf';
import { RewardIcon, Shade } from '../RewardIcon';

const CRIMSON = '#B03052';
const GOLD = '#FFBE00';

/** Crimson and gold, three in a row, the last gift over a whole one. */
export const LoyaltyBaseDailyLoginTemplate4 = ({ data, ...frame }: CheckInProps) => (
  <CheckInFrame {...frame} titleColor={CRIMSON} buttonColor={GOLD} background="#F6F6FA">
    {daysOf(data).map((day) => (
      <Template4Item key={day.id} {...day} />
    ))}
  </CheckInFrame>
);

function Template4Item({ day, title, type, isDone, isNext, isLast }: CheckInDay) {
  const { t } = useTranslation();
  const single = useCellWidth(3);
  const ink = isNext ? '#7A5600' : isDone ? '#FFFFFF' : CRIMSON;
  const text = { fontWeight: 600, textAlign: 'center', maxFontSizeMultiplier: 1.4 } as const;
  return (
    <View
      style={[
        styles.box,
        { width: isLast ? 3 * single + 2 * GAP : single, minHeight: single * 0.95 },
        isNext && styles.next,
      ]}
    >
      <Typography
        {...text}
        fontSize={12}
        lineHeight={18}
        color={isNext ? '#3D2B00' : '#FFFFFF'}
        style={[styles.bar, { backgroundColor: isNext ? GOLD : CRIMSON }]}
      >
        {`${t('integrations:login_day')}${day}`}
      </Typography>
      <View style={styles.gift}>
        {isDone && <Shade />}
        <RewardIcon type={type} isDone={isDone} color={ink} size={32} />
        <Typography {...text} fontSize={12} lineHeight={15} numberOfLines={2} color={ink}>
          {title}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: CRIMSON, backgroundColor: '#FFFFFF' },
  next: { borderWidth: 2, borderColor: GOLD, boxShadow: '0 6px 8px rgba(255, 190, 0, 0.4)' },
  bar: { paddingVertical: 2 },
  gift: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 6 },
});
