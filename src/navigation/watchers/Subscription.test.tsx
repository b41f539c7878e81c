import { QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { Subscription } from './Subscription';

jest.mock('./CartSubscription', () => ({
  CartSubscription: () => {
    throw new Error('a fault that nobody sees');
  },
}));
useDemoShop();

test('a watcher that breaks leaves the app and the other watchers alone', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <QueryClientProvider client={queryClient}>
      <Subscription />
    </QueryClientProvider>,
  );
  await waitFor(() => expect(useAppStore.getState().countryCode).toBe('US'));
});
