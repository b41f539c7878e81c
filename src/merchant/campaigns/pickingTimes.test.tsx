import { act, fireEvent, screen } from '@testing-library/react-native';
import { DateCalendar } from '@/components/ui/DateCalendar';
import { currentDateTime30 } from '@/i18n/dateHelpers';
import { navigationRef } from '@/routing/navigationRef';
import { openScreen } from '@/testing/openScreen';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';
import { DateTimeNotificationScreen } from './DateTimeNotificationScreen';
import { TimezoneNotificationScreen } from './TimezoneNotificationScreen';

const planned = () => useAdminNotificationStore.getState().sendPayload.schedule_time;
const pressDay = (dateString: string) =>
  act(async () => screen.UNSAFE_getByType(DateCalendar).props.onDayPress?.({ dateString }));

/** Opens the screen, presses what is named, and confirms, which closes it. */
async function choose(day: string, clock?: string) {
  await act(async () => navigationRef.navigate('Screen'));
  await pressDay(day);
  if (clock) fireEvent.press(screen.getByText(clock));
  await act(async () => fireEvent.press(screen.getByText('Done')));
}

test('a time that somebody picked stays when they later change the day; the planned one does not', async () => {
  await openScreen(DateTimeNotificationScreen);
  await choose('2099-03-10');
  expect(planned()).toBe('2099-03-10 00:00');
  await choose('2099-03-11', '9:00 AM');
  await choose('2099-03-12');
  expect(planned()).toBe('2099-03-12 09:00');
  useAdminNotificationStore.getState().clearSendPayload();
  await choose('2099-03-13');
  expect(planned()).toBe('2099-03-13 00:00');
});

test.each([
  ['a day that somebody picked', '2099-03-10 00:00', {}, '2099-03-10 00:00'],
  ['one that is over there becomes the next half hour', '2020-03-10 09:00', {}, undefined],
  ['a time that nobody picked begins anew', '2099-03-10 00:00', undefined, undefined],
])('a look at the time zone leaves %s', async (_case, schedule_time, picked, expected) => {
  const timezone = '(GMT+05:45) Kathmandu';
  const { setState, getState } = useAdminNotificationStore;
  setState({ sendPayload: { ...getState().sendPayload, timezone, schedule_time }, picked });
  await openScreen(TimezoneNotificationScreen);
  await act(async () => fireEvent.press(screen.getByText('Done')));
  expect(planned()).toBe(expected ?? currentDateTime30(timezone));
});
