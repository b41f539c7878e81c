import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { colors } from '@/theme/palette';
import { clockText } from '../services/campaigns/scheduleTime';

interface HalfHoursProps {
  label: string;
  /** As "2026-03-10 09:00". */
  times: string[];
  value: string;
  onChange: (time: string) => void;
}

const ROW = 44;

/** Chooses a time of the day. The chosen one comes into the middle. */
export function HalfHours({ label, times, value, onChange }: HalfHoursProps) {
  const list = useRef<ScrollViewInstance>(null);
  const place = times.indexOf(value);
  const isFirst = useRef(true);
  useEffect(() => {
    list.current?.scrollTo({ y: (place - 2) * ROW, animated: !isFirst.current });
    isFirst.current = false;
  }, [place]);
  return (
    <ScrollView ref={list} nestedScrollEnabled style={styles.frame}>
      <View {...arrowsChoose} accessibilityRole="radiogroup" aria-label={label}>
        {times.map((time) => {
          const isChosen = time === value;
          return (
            <TouchableOpacity
              key={time}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChange(time)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Typography
                fontSize={isChosen ? 18 : 16}
                fontWeight={isChosen ? 600 : 400}
                color={isChosen ? colors.gray1000 : colors.gray800}
                maxFontSizeMultiplier={1.6}
              >
                {clockText(time)}
              </Typography>
            </TouchableOpacity>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: 5 * ROW,
    flexGrow: 0,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray400,
    backgroundColor: colors.white,
  },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.gray300 },
});
