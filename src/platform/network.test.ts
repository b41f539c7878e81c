import { onlineManager, QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import type { NetworkState } from 'expo-network';
import { queryClient } from '@/services/clients/queryClient';

jest.mock('expo-network', () => {
  const tellers: ((state: object) => void)[] = [];
  // so looks a café's Wi-Fi that lets nobody through yet, and a good line on which the phone's own check is blocked
  const state = { isConnected: true, isInternetReachable: false };
  return {
    turn: (change: object) => tellers.forEach((tell) => tell(Object.assign(state, change))),
    getNetworkStateAsync: async () => ({ ...state }),
    addNetworkStateListener: (tell: (state: object) => void) => {
      tellers.push(tell);
      return { remove: () => {} };
    },
  };
});
const { turn } = jest.requireMock<{ turn(change: NetworkState): void }>('expo-network');

test('a connected phone is online, and asks again once the line leads somewhere', async () => {
  const queryFn = jest.fn().mockRejectedValue(new Error('no answer'));
  queryClient.mount();
  const observer = new QueryObserver(queryClient, { queryKey: ['mugs'], queryFn, enabled: true });
  const leave = observer.subscribe(() => {});
  await waitFor(() => expect(observer.getCurrentResult().isError).toBe(true));
  expect(onlineManager.isOnline()).toBe(true);
  expect(queryFn).toHaveBeenCalledTimes(1);

  turn({ isInternetReachable: true });
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2));
  turn({ isConnected: false });
  expect(onlineManager.isOnline()).toBe(false);
  leave();
  queryClient.unmount();
});
