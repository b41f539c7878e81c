import type { ConfigType } from 'dayjs';
import { FORMAT_DATE_DAYJS } from '@/i18n/dateHelpers';
import { dayjs } from '@/i18n/dates';
import { colors } from '@/theme/palette';
import { MonthView, type DayMarking, type MonthViewProps } from './MonthView';

export const DATE_RANGE_CALENDAR_TIME_FORMAT = FORMAT_DATE_DAYJS;

export interface DateRange {
  startDate?: Date;
  endDate?: Date;
}

interface DateRangeCalendarProps extends Partial<MonthViewProps> {
  startDate?: ConfigType;
  endDate?: ConfigType;
  /** Proposes a new range at every press; the caller owns it. */
  onChangeDateRange: (range: DateRange) => void;
}

const toText = (date: ConfigType) => dayjs(date).format(FORMAT_DATE_DAYJS);

/** The band from the first day to the last. */
function markRange(startDate: ConfigType, endDate: ConfigType) {
  const marks: Record<string, DayMarking> = {};
  if (!startDate) return marks;
  const first = toText(startDate);
  const last = endDate ? toText(endDate) : undefined;
  const end = { color: colors.gray1000, textColor: colors.white };
  if (last)
    for (let day = dayjs(first).add(1, 'day'); toText(day) < last; day = day.add(1, 'day'))
      marks[toText(day)] = { color: colors.gray200, textColor: colors.gray1000 };
  marks[first] = { ...end, startingDay: true, endingDay: !last || first === last };
  if (last && last !== first) marks[last] = { ...end, endingDay: true };
  return marks;
}

/** A month in which two presses choose a range of days. */
export function DateRangeCalendar({
  startDate,
  endDate,
  onChangeDateRange,
  ...props
}: DateRangeCalendarProps) {
  const { minDate, maxDate } = props;
  const today = toText(undefined);
  const isInBounds = minDate && maxDate ? minDate <= today && today <= maxDate : false;

  const press = ({ dateString }: { dateString: string }) => {
    const day = dayjs(dateString).toDate();
    if (!startDate && endDate) return;
    const start = startDate && !endDate ? dayjs(startDate).toDate() : undefined;
    if (!start) onChangeDateRange({ startDate: day, endDate: undefined });
    else if (start > day) onChangeDateRange({ startDate: day, endDate: start });
    else onChangeDateRange({ startDate: start, endDate: day });
  };

  return (
    <MonthView
      initialDate={startDate ? toText(startDate) : undefined}
      markedDates={markRange(startDate, endDate)}
      dayColor={colors.gray1000}
      disabledColor={colors.gray500}
      todayStyle={{
        borderWidth: 1,
        borderRadius: 16,
        borderColor: isInBounds ? colors.gray1000 : `${colors.gray1000}80`,
      }}
      onDayPress={press}
      {...props}
    />
  );
}
