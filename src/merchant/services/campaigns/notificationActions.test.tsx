import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient, switchQueries } from '@/services/clients/queryClient';
import { useToasts } from '@/testing/demoCart';
import { becomeMerchant } from '@/testing/demoMerchant';
import { useDemoShop } from '@/testing/demoShop';
import { isFiltered } from './isFiltered';
import type { AdminNotificationListParams } from './types';
import { useAdminNotification } from './useAdminNotification';
import { UNFILTERED, useAdminNotificationStore } from './useAdminNotificationStore';
import { useNotificationActions } from './useNotificationActions';

const demo = useDemoShop({ started: false });
const toasts = useToasts();

beforeEach(() => {
  switchQueries(true);
  useAdminNotificationStore.setState({ params: UNFILTERED });
  becomeMerchant();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
async function openList(params: AdminNotificationListParams = UNFILTERED) {
  const { result, rerenderAsync: rerender } = await renderHookAsync(
    (given: AdminNotificationListParams) => ({
      ...useAdminNotification(given),
      ...useNotificationActions(),
    }),
    { wrapper, initialProps: params },
  );
  await waitFor(() => expect(result.current.notificationList).toBeDefined());
  const ids = () => result.current.notificationList?.map(({ id }) => id);
  return { result, rerender, ids };
}

test('a delete that the server did not do is told as a failure, and the campaign stays', async () => {
  const { result, ids } = await openList();
  demo.rule({ method: 'DELETE', status: 200, body: { status: false } });
  await act(async () => result.current.deleteNotification(900));
  await waitFor(() => expect(toasts).toHaveLength(1));
  expect(toasts[0]).toContain('try again');
  expect(ids()).toContain(900);
});

test('lists that do not show are asked for again after a delete', async () => {
  const { result, rerender, ids } = await openList();
  const rising: AdminNotificationListParams = { ...UNFILTERED, order_type: 'desc' };
  await rerender(rising);
  await waitFor(() => expect(ids()).toContain(900));
  useAdminNotificationStore.setState({ params: rising });
  await act(async () => result.current.deleteNotification(900));
  await waitFor(() => expect(ids()).not.toContain(900));
  await rerender(UNFILTERED);
  await waitFor(() => expect(ids()?.[0]).toBe(899));
});

test('a start that got no answer is no refusal', async () => {
  const { result } = await openList();
  demo.rule({ path: 'check-auto-notification', lost: true });
  await act(async () => result.current.checkStatusNotification({ notificationId: 797 }));
  await waitFor(() => expect(toasts[0]).toContain('try again'));
});

test.each([
  ['a filter by trigger may empty a list that is not empty', { auto_type: ['custom'] }, true],
  ['an order and emptied filters hide nothing', { order_type: 'asc', status: [] } as const, false],
])('%s', (_case, params, expected) => {
  expect(isFiltered({ ...UNFILTERED, ...params } as AdminNotificationListParams)).toBe(expected);
});
