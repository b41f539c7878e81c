import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { useDesignPrefetch } from './useDesignPrefetch';

const demo = useDemoShop();
const stamp = () => useAppDesignStore.getState().timestamp;
const prefetch = () => {
  useShopInfoStore.setState((state) => {
    state.shopInfo!.cache = { timestamp: '7', use_ls: false };
  });
  return renderHook(useDesignPrefetch, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });
};
beforeEach(() => useAppDesignStore.getState().resetAppDesign());

test('a design counts as stored only when every part of it has come', async () => {
  demo.rule({ path: 'app-design/branding', status: 500, times: 1 });
  const { unmount } = prefetch();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(useAppDesignStore.getState().home).not.toHaveLength(0);
  expect(stamp()).toBeNull();
  unmount();

  queryClient.clear(); // the next start
  prefetch();
  await waitFor(() => expect(stamp()).toBe('7'));
});
