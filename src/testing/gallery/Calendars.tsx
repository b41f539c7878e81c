import { useState } from 'react';
import { View } from 'react-native';
import { DateCalendar } from '@/components/ui/DateCalendar';
import { DateRangeCalendar, type DateRange } from '@/components/ui/DateRangeCalendar';
import { DEFAULT_TIME_PRESET, TimeFilter, type TimePreset } from '@/components/ui/TimeFilter';
import { Typography } from '@/components/ui/Typography';
import { FORMAT_DATE_DAYJS } from '@/i18n/dateHelpers';
import { dayjs } from '@/i18n/dates';
import { colors } from '@/theme/palette';

const day = (from: number) => dayjs().add(from, 'day');

export default function Calendars() {
  const [preset, setPreset] = useState<TimePreset | undefined>(DEFAULT_TIME_PRESET[1]);
  const [date, setDate] = useState(day(2).format(FORMAT_DATE_DAYJS));
  const [range, setRange] = useState<DateRange>({
    startDate: day(-9).toDate(),
    endDate: day(-4).toDate(),
  });
  const { startDate, endDate } = preset?.value ?? {};
  return (
    <View style={{ gap: 24 }}>
      <TimeFilter timePresetValue={preset} onChangeTimePreset={setPreset} />
      <Typography testID="period">
        {[startDate, endDate].map((end) => dayjs(end).format(FORMAT_DATE_DAYJS)).join(' to ')}
      </Typography>
      <DateCalendar
        date={date}
        minDate={day(0).format(FORMAT_DATE_DAYJS)}
        maxDate={day(45).format(FORMAT_DATE_DAYJS)}
        onDayPress={({ dateString }) => setDate(dateString)}
      />
      <Typography testID="date">{date}</Typography>
      <View style={{ backgroundColor: colors.white }}>
        <DateRangeCalendar
          {...range}
          minDate={day(-90).format(FORMAT_DATE_DAYJS)}
          maxDate={day(-1).format(FORMAT_DATE_DAYJS)}
          onChangeDateRange={setRange}
        />
      </View>
    </View>
  );
}
