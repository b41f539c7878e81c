import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import { returnPlusOrMinus, signedPoints } from '@/services/loyalty/history/historyAmount';
import { returnKeyNotes } from '@/services/loyalty/history/historyNotes';
import { returnKeyTitleActionProgram } from '@/services/loyalty/history/historyTitle';
import type { LoyaltyHistoryEntry } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useTheme } from '@/theme/theme';
import { capitalizeFirstLetter } from '@/utils/capitalizeFirstLetter';

const disc = (color: string, sign: string) =>
  `<svg viewBox="0 0 16 16"><path fill="${color}" fill-rule="evenodd" d="M8 0a8 8 0 110 16A8 8 0 018 0z${sign}"/></svg>`;
const history_icon_plus = disc('#0B74E5', 'M7 4h2v3h3v2H9v3H7V9H4V7h3z');
const history_icon_minus = disc('#ED6203', 'M4 7h8v2H4z');

/** One change of the shopper's points: what for, what came on top, when and how many. */
export const LoyaltyHistoryItem = memo(function LoyaltyHistoryItem(item: LoyaltyHistoryEntry) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { getPointBranding } = useLoyalty();

  const unit = getPointBranding(item.amount ?? 0);
  const { title, prefix, ...names } = returnKeyTitleActionProgram(item);
  const text = t(title, { ...names, plural: capitalizeFirstLetter(unit) }) || item.title;
  const notes = returnKeyNotes({ t, item, program_unit: unit });
  const icon = returnPlusOrMinus(item) === '+' ? history_icon_plus : history_icon_minus;

  return (
    <View style={[styles.row, { backgroundColor: theme.card }]}>
      {item.amount ? <SvgText xml={icon} width={16} height={16} /> : null}
      <View style={styles.texts}>
        <Typography fontWeight={500} numberOfLines={3}>
          {prefix ? `${t(prefix)} ` : ''}
          <Typography fontWeight={prefix ? 600 : 500}>{text}</Typography>
        </Typography>
        {notes.map((note, index) => (
          <Typography key={index} fontSize={12} colorVariant="secondary">
            {`•  ${note}`}
          </Typography>
        ))}
        <Typography fontSize={12} colorVariant="secondary">
          {dayLocalize(item.createdAt, 'MMM DD, YYYY')}
        </Typography>
      </View>
      <Typography fontWeight={500}>{signedPoints(item)}</Typography>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 3, marginEnd: 12 },
});
