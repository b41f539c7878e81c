import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderAsync } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import '@/navigation/root/ElementsList';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/services/clients/queryClient';

const Stack = createNativeStackNavigator();
const Below = () => null;

/** Opens a screen above another one, with everything that the app has around its screens. */
export async function openScreen(Screen: ComponentType, params?: object) {
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <BottomSheetModalProvider>
          <NiceModal.Provider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Below" component={Below} />
              <Stack.Screen name="Screen">
                {() => (
                  <ScreenProvider>
                    <Screen />
                  </ScreenProvider>
                )}
              </Stack.Screen>
            </Stack.Navigator>
          </NiceModal.Provider>
        </BottomSheetModalProvider>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await act(async () => navigationRef.navigate('Screen', params));
}

export const leaveScreen = () => act(async () => navigationRef.goBack());
