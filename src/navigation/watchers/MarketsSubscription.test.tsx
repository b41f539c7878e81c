import { QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { MarketsSubscription } from './MarketsSubscription';

const demo = useDemoShop();
const draw = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <MarketsSubscription />
    </QueryClientProvider>,
  );

test.each([
  ['the shopper’s own, where the shop sells', 'DE', 'US', 'DE', 'EUR'],
  ['else the one that the shop falls back on', 'BR', 'US', 'US', 'USD'],
  ['else it stays', 'BR', 'CL', 'BR', 'BRL'],
])('the country: %s', async (_case, countryCode, backup, country, currency) => {
  useAppStore.getState().setAppStore({ countryCode, currencyCode: 'BRL' });
  const data = { backup_region: { code: backup } };
  demo.rule({ path: 'settings/markets', merge: { data } });
  draw();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await waitFor(() =>
    expect(useAppStore.getState()).toMatchObject({ countryCode: country, currencyCode: currency }),
  );
});

test.each([
  ['are asked for anew where the shop falls back on another country than its own', 'DE', false],
  ['stay where that is its own', 'US', true],
])('prices of the first minute %s', async (_case, backup, areKept) => {
  demo.rule({ path: 'settings/markets', merge: { data: { backup_region: { code: backup } } } });
  const page = productsQueryService.getProductDetail('breton-top');
  await queryClient.fetchQuery(page);
  draw();
  await waitFor(() => expect(useAppStore.getState().countryCode).toBe(backup));
  expect(queryClient.getQueryData(page.queryKey) !== undefined).toBe(areKept);
});
