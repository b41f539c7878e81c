import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { quickenPauses, useToasts } from '@/testing/demoCart';
import { becomeMember, memberInBooks } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { playWith } from '../../../demo/proxy/loyalty/games/choice';
import { dayBefore, playedBy } from '../../../demo/proxy/loyalty/games/state';
import { LoyaltyBaseDailyLoginSection } from './checkin/LoyaltyBaseDailyLoginSection';
import { LoyaltyBaseStreakGameSection } from './streak/LoyaltyBaseStreakGameSection';
import { LoyaltyBaseSpinWheel } from './wheel/LoyaltyBaseSpinWheel';

quickenPauses();
const demo = useDemoShop();
const toasts = useToasts();

describe.each<[string, ComponentType, string, string, RegExp]>([
  ['the wheel', LoyaltyBaseSpinWheel, 'Spin to win', 'spin-wheel/earn', /won|points added/],
  ['a streak', LoyaltyBaseStreakGameSection, 'Claim now', 'order-streak/earn', /Claimed|earned/],
  ['a surprise', LoyaltyBaseDailyLoginSection, 'Get today points', 'daily-login/earn', /Congrat/],
])('what %s gives is told', (_name, Game, button, path, result) => {
  const play = async () => {
    await becomeMember();
    playWith({ stopsAt: 2, streak: 'bonus_point', template: 'template_3' });
    Object.assign(playedBy(memberInBooks()), { turns: 3, orders: 5, lastDay: dayBefore(1) });
    demo.rule({ path, delay: 4000 });
    await openScreen(Game);
    fireEvent.press(await screen.findByText(button));
    await waitFor(() => expect(demo.requests({ path })).not.toHaveLength(0));
  };

  test('to who has played', async () => {
    await play();
    await screen.findByText(result);
  });

  test('to nobody who is there after them', async () => {
    await play();
    act(() => useAppStore.getState().resetCustomer());
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    expect([toasts, screen.queryByText(result)]).toEqual([[], null]);
  });
});
