/*
 * Checks against the demo shop that the labels from `useLinkLabels` survive a change of the menu,
 * and that an unknown collection ends up without one.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { bareId } from '../../../../demo/storefront/globalId';
import { useLinkLabels } from './useLinkLabels';

useDemoShop();

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Builds menu entries that link to demo collections, from their plain numbers.
 */
const entries = (...ids: number[]) =>
  ids.map((id) => ({ redirect_to: `collection_id=${bareId('Collection', id)}` }));

test('titles stay while a menu is put in order or gets longer; only a collection that is gone is missed', async () => {
  const { result, rerenderAsync } = await renderHookAsync(
    ({ menu }: { menu: ReturnType<typeof entries> }) => menu.map(useLinkLabels(menu)),
    { wrapper, initialProps: { menu: entries(1, 2) } },
  );
  await waitFor(() => expect(result.current).toEqual(['New In', 'Clothing']));

  // Checked without waiting: titles that are known have to be there right after the menu changes.
  await rerenderAsync({ menu: entries(2, 1) });
  expect(result.current).toEqual(['Clothing', 'New In']);
  await rerenderAsync({ menu: entries(2, 1, 999) });
  // Until the shop has answered, the new entry shows its bare id. `undefined` comes once the
  // collection is known to be gone.
  expect(result.current).toEqual(['Clothing', 'New In', String(bareId('Collection', 999))]);
  await waitFor(() => expect(result.current).toEqual(['Clothing', 'New In', undefined]));
});
