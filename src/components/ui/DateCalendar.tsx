import type { ConfigType } from 'dayjs';
import { FORMAT_DATE_DAYJS } from '@/i18n/dateHelpers';
import { dayjs } from '@/i18n/dates';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { MonthView, type CalendarDay, type MonthViewProps } from './MonthView';

interface DateCalendarProps extends Partial<MonthViewProps> {
  /** The marked day; the present day without one. */
  date?: ConfigType;
  /** Both are called with the pressed day. */
  onDayPress?: (day: CalendarDay) => void;
  onChangeDate?: (day: CalendarDay) => void;
}

/** A month in which one day is marked. The caller passes the new `date`. */
export function DateCalendar({ date, onDayPress, onChangeDate, ...props }: DateCalendarProps) {
  const { theme } = useTheme();
  const accent = theme.button_background_color || colors.gray1000;
  const chosen = dayjs(date ?? undefined);
  const day = chosen.isValid() ? chosen.format(FORMAT_DATE_DAYJS) : undefined;
  return (
    <MonthView
      initialDate={day}
      markedDates={
        day
          ? {
              [day]: {
                textColor: readableOn(accent, colors.white),
                container: { borderRadius: 8, backgroundColor: accent },
              },
            }
          : undefined
      }
      enableSwipeMonths
      dayColor={theme.text}
      todayColor={accent}
      todayStyle={{ borderWidth: 1, borderRadius: 8, borderColor: accent }}
      onDayPress={(pressed) => {
        onDayPress?.(pressed);
        onChangeDate?.(pressed);
      }}
      {...props}
    />
  );
}
