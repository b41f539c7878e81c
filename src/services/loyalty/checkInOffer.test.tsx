import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { quickenPauses } from '@/testing/demoCart';
import { becomeMember, memberInBooks } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import type { Rule } from '../../../demo/control';
import { dayBefore, playedBy } from '../../../demo/proxy/loyalty/games/state';
import { useLoyaltyDailyLoginWithCodePush } from './useLoyaltyDailyLoginWithCodePush';

quickenPauses();
const demo = useDemoShop();

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const path = 'customer/info';

test.each<[string, Partial<Rule>, number, number]>([
  ['is not for whom the shop keeps out', { merge: { data: { type: 'excluded' } } }, 1, 0],
  ['comes although the member’s record can’t be read', { status: 500 }, 2, 1],
])('the offer to check in waits for a slow answer, and %s', async (_case, fault, reads, times) => {
  const show = jest.spyOn(NiceModal, 'show').mockResolvedValue(undefined);
  await becomeMember();
  playedBy(memberInBooks()).lastDay = dayBefore(1);
  demo.rule({ path, delay: 8000, ...fault });
  const { unmount } = renderHook(useLoyaltyDailyLoginWithCodePush, { wrapper });
  await waitFor(() => expect(demo.requests({ path })).toHaveLength(reads), { timeout: 5000 });
  expect(show).not.toHaveBeenCalled();
  await act(() => new Promise((done) => setTimeout(done, 16_000)));
  expect(show).toHaveBeenCalledTimes(times);
  unmount();
});
