import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MiddlewaresWrapper } from '@/navigation/root/MiddlewaresWrapper';
import { queryClient } from '@/services/clients/queryClient';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';

/** The first screen tells which shop the gate has opened. */
const FirstScreen = () => (
  <Text>Open: {useShopPreviewStore(shopifyDomainSelector) ?? 'merchant’s side'}</Text>
);

/** Starts the app as far as its first screen. */
export const startGate = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <NiceModal.Provider>
        <MiddlewaresWrapper>
          <FirstScreen />
        </MiddlewaresWrapper>
      </NiceModal.Provider>
    </QueryClientProvider>,
  );
