import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { dayjs } from '@/i18n/dates';
import { DateRangeCalendar, type DateRange } from './DateRangeCalendar';
import './MonthView/Month'; // otherwise compiled while the first test waits for it

let range: DateRange;

function Owner() {
  const [held, setHeld] = useState<DateRange>({});
  const change = (next: DateRange) => {
    range = next;
    setHeld(next);
  };
  return <DateRangeCalendar initialDate="2024-03-01" {...held} onChangeDateRange={change} />;
}

const text = (date?: Date) => (date ? dayjs(date).format('YYYY-MM-DD') : undefined);

test.each([
  ['two presses make a range', ['11', '15'], ['11', '15']],
  ['whichever day comes first', ['15', '11'], ['11', '15']],
  ['the same day twice is a range of one day', ['11', '11'], ['11', '11']],
  ['a third press begins anew', ['11', '15', '20'], ['20', undefined]],
  ['across the change to summer time', ['30', '31'], ['30', '31']],
])('%s', async (_case, presses, expected) => {
  render(<Owner />);
  await screen.findByText('March 2024');
  presses.forEach((day) => fireEvent.press(screen.getByTestId(`day-2024-03-${day}`)));
  expect([text(range.startDate), text(range.endDate)]).toEqual(
    expected.map((day) => day && `2024-03-${day}`),
  );
});
