import { Alert, Linking } from 'react-native';
import { useAppStore } from '@/stores/appStore';
import type { MobileAlert } from '@/stores/shopInfo';
import { showAlertMobileApp } from './startUpAlerts';

const dialogs = jest.spyOn(Alert, 'alert').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(() => {
  jest.clearAllMocks();
  useAppStore.setState({ mobileAlertRead: [] });
});

const alert = (id: number, more: Partial<MobileAlert> = {}): MobileAlert => ({
  id,
  type: 'warning',
  target: 'all',
  title: `Alert ${id}`,
  description: '',
  cta_action: 'Read',
  cta_cancel: 'Not now',
  link: '',
  ...more,
});
const titles = () => dialogs.mock.calls.map(([title]) => title);
const press = (title: string, label: string) =>
  dialogs.mock.calls
    .find((call) => call[0] === title)?.[2]
    ?.find(({ text }) => text === label)
    ?.onPress?.();

test('a warning comes back until it is answered, other news at every start', () => {
  const alerts = [alert(1, { target: 'select' }), alert(2), alert(3, { type: 'news' })];
  showAlertMobileApp(alerts);
  expect(titles()).toEqual(['Alert 2', 'Alert 3', 'Alert 1']);
  press('Alert 1', 'Not now');
  press('Alert 2', 'Read');
  press('Alert 3', 'Read');

  dialogs.mockClear();
  showAlertMobileApp(alerts);
  expect(titles()).toEqual(['Alert 3']);
});

test.each([
  ['a web page opens', 'https://quenlo.test/news', 1],
  ['an address that runs code does not', 'javascript:alert(1)', 0],
])('%s', async (_case, link, times) => {
  showAlertMobileApp([alert(1, { link })]);
  press('Alert 1', 'Read');
  await Promise.resolve();
  expect(openURL).toHaveBeenCalledTimes(times);
});
