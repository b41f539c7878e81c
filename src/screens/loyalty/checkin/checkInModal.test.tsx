import NiceModal from '@ebay/nice-modal-react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/routing/navigationRef';
import { useToasts } from '@/testing/demoCart';
import { becomeMember, memberInBooks } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { leaveScreen, openScreen } from '@/testing/openScreen';
import { playWith } from '../../../../demo/proxy/loyalty/games/choice';
import { dayBefore, playedBy } from '../../../../demo/proxy/loyalty/games/state';
import { LoyaltyBaseDailyLoginModal } from './modal/LoyaltyBaseDailyLoginModal';

/** Ends the pause in which people read what they have got. */
let mockGoOn: (() => void) | undefined;
jest.mock('@/utils/pause', () => ({
  pause: () => new Promise<void>((done) => (mockGoOn = done)),
}));

useDemoShop();
const toasts = useToasts();

test.each([
  ['leads to the programme', () => {}, 1],
  [
    'leads nobody there who has closed it',
    () => fireEvent.press(screen.getByLabelText('Close')),
    0,
  ],
  ['nor who has left the page below', leaveScreen, 0],
])('after a check-in the modal %s', async (_case, goOn, times) => {
  await becomeMember();
  playWith({ template: 'legacy' });
  playedBy(memberInBooks()).lastDay = dayBefore(1);
  await openScreen(() => null);
  await act(async () => void NiceModal.show(LoyaltyBaseDailyLoginModal));
  fireEvent.press(await screen.findByText('Checking Today'));
  await waitFor(() => expect([toasts.length, typeof mockGoOn]).toEqual([1, 'function']));
  await goOn();
  const opened = jest.spyOn(navigationRef, 'dispatch').mockReturnValue(undefined);
  await act(async () => mockGoOn?.());
  expect(opened).toHaveBeenCalledTimes(times);
  opened.mockRestore();
  mockGoOn = undefined;
});
