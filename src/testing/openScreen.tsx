import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import '@/navigation/root/ElementsList';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { navigationRef } from '@/routing/navigationRef';
import { drawApp } from './drawApp';

const Stack = createNativeStackNavigator();
const Below = () => null;

/** Opens a screen above another one, with everything that the app has around its screens. */
export async function openScreen(Screen: ComponentType, params?: object) {
  await drawApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Below" component={Below} />
      <Stack.Screen name="Screen">
        {() => (
          <ScreenProvider>
            <Screen />
          </ScreenProvider>
        )}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  await act(async () => navigationRef.navigate('Screen', params));
}

export const leaveScreen = () => act(async () => navigationRef.goBack());
