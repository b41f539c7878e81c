import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { navigationRef } from '@/routing/navigationRef';
import { quickenPauses } from '@/testing/demoCart';
import { becomeMember } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { leaveScreen, openScreen } from '@/testing/openScreen';
import { LoyaltyBaseSpinWheel } from './LoyaltyBaseSpinWheel';
import { LoyaltyBaseSpinWheelScreen } from './LoyaltyBaseSpinWheelScreen';

quickenPauses();
const demo = useDemoShop();

const hasTurned = () => {
  const { style } = screen.getByTestId('wheel', { includeHiddenElements: true }).props;
  return StyleSheet.flatten(style).transform[0].rotate !== '0deg';
};

test.each([
  ['points, and says so', { points: 50 }, /see the points added/, true],
  ['a voucher', { reward: { code: 'A1' } }, /won a voucher/, true],
  [
    'points that are not on the wheel, without a turn',
    { points: 5, result: 9 },
    /points added/,
    false,
  ],
  ['nothing where the wheel wishes good luck', { result: 402 }, /Don't give up/, true],
  ['nothing', { points: 0, result: null, reward: null }, /Don't give up/, true],
])('a spin wins %s', async (_case, data, text, turns) => {
  await becomeMember();
  demo.rule({ path: 'spin-wheel/earn', body: { status: true, data: { result: 403, ...data } } });
  await openScreen(LoyaltyBaseSpinWheel);
  fireEvent.press(await screen.findByText('Spin to win'));
  await screen.findByText(text);
  expect(hasTurned()).toBe(turns);
});

test.each([
  ['fails', { status: 500 }],
  ['never comes', { silent: true }],
])('the wheel turns and rests although its history %s', async (_case, fault) => {
  await becomeMember();
  demo.rule({ path: 'spin-wheel/histories', ...fault });
  demo.rule({ path: 'spin-wheel/earn', body: { status: true, data: { result: 403, points: 50 } } });
  await openScreen(LoyaltyBaseSpinWheelScreen);
  fireEvent.press(await screen.findByText('Spin to win'));
  await screen.findByText(/points added/);
  expect(hasTurned()).toBe(true);
});

test('a result waits for who has left the turning wheel to pay', async () => {
  await becomeMember();
  demo.rule({ path: 'spin-wheel/earn', body: { status: true, data: { result: 403, points: 50 } } });
  await openScreen(LoyaltyBaseSpinWheel);
  fireEvent.press(await screen.findByText('Spin to win'));
  const routes = [{ name: 'CheckoutScreen' }];
  const paying = jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  const reads = () => demo.requests({ path: 'spin-wheel/program' });
  await waitFor(() => expect(reads()).toHaveLength(2)); // the turn is over
  await act(async () => {});
  expect(screen.queryByText(/points added/)).toBeNull();

  // a message has led them back, above the checkout
  paying.mockReturnValue({ routes: [...routes, { name: 'LoyaltyNavigator' }] } as never);
  await leaveScreen();
  await screen.findByText(/points added/);
  paying.mockRestore();
});
