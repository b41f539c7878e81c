import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { useNavigationData } from './useNavigationData';

useDemoShop();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a shop without a stored menu gets it; while drafts are previewed nothing of it shows through', async () => {
  useShopInfoStore.setState((state) => {
    state.shopInfo!.cache = { timestamp: null, use_ls: true };
  });
  useAppDesignStore.setState({ navigation: {} });
  const { result } = renderHook(useNavigationData, { wrapper });
  await waitFor(() => expect(result.current.bottom_bar?.data).not.toHaveLength(0));
  expect(result.current.side_menu).toBeDefined();

  act(() => useUtilsStore.setState({ previewDataMode: 'navigation' }));
  expect(result.current.bottom_bar).toEqual({ is_enabled: true, data: [] });
  expect(result.current.side_menu?.data).toEqual([]);
});
