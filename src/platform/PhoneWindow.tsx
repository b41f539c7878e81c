import { StatusBar } from 'expo-status-bar';
import { useLayoutEffect } from 'react';
import { Dimensions, Platform } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

// A folding iPhone would lay its clock and camera over the pages' side, and so over our headers' buttons.
StatusBar.setVerticalBarBehaviorIOS('disabled');

/**
 * React Native 0.88 begins to watch an iPhone's window before there is one (its issue 51450): after a turn, or a pull at
 * an iPad's window, `useWindowDimensions` would tell the old size. This can go once its own watch works.
 */
export function PhoneWindow() {
  const { width, height } = useSafeAreaFrame();
  useLayoutEffect(() => {
    const window = Dimensions.get('window');
    if (Platform.OS !== 'ios' || (window.width === width && window.height === height)) return;
    Dimensions.set({ window: { ...window, width, height }, screen: Dimensions.get('screen') });
  }, [width, height]);
  return null;
}
