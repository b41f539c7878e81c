import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateCalendar } from './DateCalendar';
import './MonthView/Month'; // otherwise compiled while the first test waits for it

test('a pressed day is reported to both handlers, days out of bounds to none', async () => {
  const [onDayPress, onChangeDate] = [jest.fn(), jest.fn()];
  render(<DateCalendar date="2024-03-10" maxDate="2024-03-20" {...{ onDayPress, onChangeDate }} />);
  fireEvent.press(await screen.findByTestId('day-2024-03-12'));
  fireEvent.press(screen.getByTestId('day-2024-03-21'));
  for (const handler of [onDayPress, onChangeDate]) {
    expect(handler).toHaveBeenCalledTimes(1);
    expect(handler).toHaveBeenCalledWith(
      expect.objectContaining({ dateString: '2024-03-12', day: 12 }),
    );
  }
  expect(screen.getByTestId('day-2024-03-10')).toBeSelected();
});

test('the month of the chosen day shows, and the arrows leaf from there', async () => {
  render(<DateCalendar date="2024-01-31" />);
  expect(await screen.findByText('January 2024')).toBeVisible();
  fireEvent.press(screen.getByLabelText('Next month'));
  expect(screen.getByText('February 2024')).toBeVisible();
  expect(screen.getByText('29')).toBeVisible();
});
