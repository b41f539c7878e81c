import { memo, type Ref } from 'react';
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { dayjs } from '@/i18n/dates';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';

/** How a day stands out: in a period's band, or alone in a container of its own. */
export interface DayMarking {
  startingDay?: boolean;
  endingDay?: boolean;
  /** Colour of the band on this day. */
  color?: string;
  textColor?: string;
  container?: ViewStyle;
}

interface DayProps {
  day: string;
  marking?: DayMarking;
  isDisabled: boolean;
  /** The only day of the month that the Tab key stops at. */
  isTabStop: boolean;
  color: string;
  /** Without it a disabled day is faded. */
  disabledColor?: string;
  /** Frame of the present day; none on other days. */
  ring?: ViewStyle;
  onPress: (day: string) => void;
  ref?: Ref<ViewInstance>;
}

export const Day = memo(function Day({
  day,
  marking = {},
  isDisabled,
  isTabStop,
  color,
  disabledColor,
  ring,
  onPress,
  ref,
}: DayProps) {
  const { startingDay = false, endingDay = false, color: band, textColor, container } = marking;
  const isMarked = Boolean(startingDay || endingDay || container);
  const date = dayjs(day);
  return (
    <TouchableOpacity
      ref={ref}
      testID={`day-${day}`}
      aria-label={date.format('dddd, LL')}
      aria-selected={isMarked}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      style={styles.cell}
      {...{ tabIndex: isTabStop ? 0 : -1, 'aria-pressed': isMarked }}
    >
      {band && !(startingDay && endingDay) ? (
        <View
          style={[
            styles.band,
            { backgroundColor: band },
            startingDay && styles.fromMiddle,
            endingDay && styles.toMiddle,
          ]}
        />
      ) : null}
      <View
        style={[
          styles.day,
          ring,
          (startingDay || endingDay) && [styles.end, { backgroundColor: band }],
          container,
        ]}
      >
        <Typography
          fontSize={14}
          fontWeight={500}
          maxFontSizeMultiplier={1.5}
          color={textColor ?? (isDisabled && disabledColor ? disabledColor : color)}
          style={isDisabled && !textColor && !disabledColor && styles.faded}
        >
          {date.date()}
        </Typography>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center' },
  band: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  fromMiddle: { start: '50%' },
  toMiddle: { end: '50%' },
  // on the narrowest phones a day has less than that
  day: { width: 44, maxWidth: '100%', height: 44, alignItems: 'center', justifyContent: 'center' },
  end: { borderRadius: 16 },
  faded: { opacity: 0.35 },
});
