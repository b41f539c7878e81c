import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { newToken } from '../../../../demo/admin/access';
import { hosts } from '../../../../demo/hosts';
import { enterShop } from '../../services/enterShop';
import { AssistiveTouchPreview } from './AssistiveTouchPreview';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/openSheets'));
useDemoShop({ started: false });

test('offers to save and to discard only what is being previewed', async () => {
  const merchant = { shopify_domain: hosts.shop, access_token: newToken(hosts.shop) };
  await act(() => enterShop(merchant, { shopify_domain: hosts.shop, theme_id: 1 }));
  act(() => useUtilsStore.getState().setUtilsStore({ previewDataMode: 'branding' }));
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <BottomSheetModalProvider>
        <NiceModal.Provider>
          <AssistiveTouchPreview />
        </NiceModal.Provider>
      </BottomSheetModalProvider>
    </QueryClientProvider>,
  );
  await waitFor(() => {
    expect(useAdminBrandingStore.getState().brandingBase).toBeDefined();
    expect(useAdminNavigationStore.getState().navigationBase).toBeDefined();
  });
  const rows = () =>
    ['Save settings', 'Discard', 'Exit preview mode'].filter((row) => screen.queryByText(row));

  act(() => useAdminNavigationStore.getState().setSideMenuDraft({ is_enabled: false }));
  expect(rows()).toEqual(['Exit preview mode']);
  act(() => useUtilsStore.getState().setUtilsStore({ previewDataMode: 'navigation' }));
  expect(rows()).toEqual(['Save settings', 'Discard', 'Exit preview mode']);
});
