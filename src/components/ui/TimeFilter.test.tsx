import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { dayjs } from '@/i18n/dates';
import { TimeFilter, type TimePreset } from './TimeFilter';
import './MonthView/Month'; // otherwise compiled while the first test waits for it

const atFirst: TimePreset = { id: 'last7Days', name: '', value: {} };
let preset = atFirst;

function Analytics() {
  const [held, setHeld] = useState(atFirst);
  const change = (next: TimePreset) => {
    preset = next;
    setHeld(next);
  };
  return <TimeFilter timePresetValue={held} onChangeTimePreset={change} />;
}

const period = () =>
  [preset.value.startDate, preset.value.endDate].map((day) => dayjs(day).format('MM-DD'));

const pickDays = async (...days: string[]) => {
  fireEvent.press(screen.getByRole('radio', { name: 'Custom' }));
  for (const day of days) fireEvent.press(await screen.findByTestId(`day-2024-03-${day}`));
};

beforeEach(() => {
  preset = atFirst;
  jest.useFakeTimers({ now: new Date('2024-03-20T23:59:00') });
});
afterEach(() => void jest.useRealTimers());

test('after midnight "Yesterday" is the day that has just ended', () => {
  render(<Analytics />);
  jest.setSystemTime(new Date('2024-03-21T00:01:00'));
  fireEvent.press(screen.getByRole('radio', { name: 'Yesterday' }));
  expect(period()).toEqual(['03-20', '03-20']);
});

test('a picked range is handed over and named on its chip until a preset is chosen', async () => {
  render(<Analytics />);
  await pickDays('07', '01');
  expect(preset.id).toBe('last7Days');
  fireEvent.press(screen.getByText('Done'));
  expect(preset.id).toBe('custom');
  expect(period()).toEqual(['03-01', '03-07']);
  expect(screen.getByRole('radio', { name: 'Mar 1, 2024 - Mar 7, 2024' })).toBeChecked();

  fireEvent.press(screen.getByRole('radio', { name: 'Last 30 days' }));
  expect(period()).toEqual(['02-20', '03-20']);
  expect(screen.getByRole('radio', { name: 'Custom' })).not.toBeChecked();
  act(() => jest.runAllTimers());
});

test('half a range changes nothing', async () => {
  render(<Analytics />);
  await pickDays('07');
  fireEvent.press(screen.getByText('Cancel'));
  expect(preset.id).toBe('last7Days');
  act(() => jest.runAllTimers());
});
