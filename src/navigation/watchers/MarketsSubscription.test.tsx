import { QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { MarketsSubscription } from './MarketsSubscription';

const demo = useDemoShop();

test.each([
  ['the shopper’s own, where the shop sells', 'DE', 'US', 'DE', 'EUR'],
  ['else the one that the shop falls back on', 'BR', 'US', 'US', 'USD'],
  ['else it stays', 'BR', 'CL', 'BR', 'BRL'],
])('the country: %s', async (_case, countryCode, backup, country, currency) => {
  useAppStore.getState().setAppStore({ countryCode, currencyCode: 'BRL' });
  const data = { backup_region: { code: backup } };
  demo.rule({ path: 'settings/markets', merge: { data } });
  render(
    <QueryClientProvider client={queryClient}>
      <MarketsSubscription />
    </QueryClientProvider>,
  );
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await waitFor(() =>
    expect(useAppStore.getState()).toMatchObject({ countryCode: country, currencyCode: currency }),
  );
});
