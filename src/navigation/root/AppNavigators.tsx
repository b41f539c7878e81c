import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { StackNavigator } from '@/navigation/navigators/StackNavigator';
import { navigationRef } from '@/routing/navigationRef';
import { useMerchantInFront } from '@/routing/side';
import { documentTitle, linking } from '@/routing/webAddresses';
import { Subscription } from '@/navigation/watchers/Subscription';
import { usePageBehind } from '@/platform/layer';
import { routingInstrumentation } from '@/services/clients/errorReports';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { useTheme } from '@/theme/theme';
import { lightOrDark } from '@/utils/lightOrDark';
import { MiddlewaresWrapper } from './MiddlewaresWrapper';

enableFreeze(true); // screens out of view rest

/** What every screen and modal relies on, and the screens themselves once the shop is there. */
export function AppNavigators() {
  const { theme, darkMode } = useTheme();
  const hasShop = Boolean(useShopPreviewStore(shopifyDomainSelector));
  const isMerchant = useMerchantInFront();
  const colours = useMemo(
    () => ({ ...DefaultTheme, dark: darkMode, colors: { ...DefaultTheme.colors, ...theme } }),
    [theme, darkMode],
  );
  const isHeaderDark = lightOrDark(theme.header_background_color) === 'dark';

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={colours}
      linking={linking}
      documentTitle={documentTitle}
      onReady={() => routingInstrumentation.registerNavigationContainer(navigationRef)}
    >
      <BottomSheetModalProvider>
        <NiceModal.Provider>
          <MiddlewaresWrapper>
            <Page>
              <StackNavigator />
            </Page>
            <StatusBar animated style={isHeaderDark ? 'light' : 'dark'} />
            {hasShop && !isMerchant && <Subscription />}
          </MiddlewaresWrapper>
        </NiceModal.Provider>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

/** Everything that sheets and modals lie over. */
function Page({ children }: { children: ReactNode }) {
  return (
    <View {...usePageBehind()} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
