import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/services/clients/queryClient';

/** Draws a navigator with everything that the app has around its own. */
export const drawApp = (navigator: ReactElement) =>
  renderAsync(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <BottomSheetModalProvider>
          <NiceModal.Provider>{navigator}</NiceModal.Provider>
        </BottomSheetModalProvider>
      </NavigationContainer>
    </QueryClientProvider>,
  );

/** Presses a text as soon as it is there; of several the one that lies on top. */
export const press = (text: string) =>
  waitFor(() => void fireEvent.press(screen.getAllByText(text).at(-1)!));
