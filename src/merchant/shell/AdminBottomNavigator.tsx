import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ComponentType, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBoundary } from '@/components/screen/ScreenBoundary';
import { TabLayout } from '@/components/screen/TabLayout';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { backBehavior } from '@/routing/webAddresses';
import { navigateNow } from '@/routing/navigate';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import { HeaderTitle } from '../frame/HeaderTitle';
import { AdminBottomBarScreens } from './AdminBottomBarScreens';

const Tab = createBottomTabNavigator();

const screenOptions: BottomTabNavigationOptions = {
  headerTitleAlign: 'center',
  headerTitle: ({ children }) => <HeaderTitle>{children}</HeaderTitle>,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.gray100 },
  sceneStyle: { backgroundColor: colors.gray100 },
  freezeOnBlur: true,
  tabBarLabelPosition: 'below-icon',
  tabBarLabel: ({ focused, children }) => (
    <Typography
      numberOfLines={1}
      maxFontSizeMultiplier={1.2}
      fontSize={12}
      fontWeight={500}
      color={focused ? colors.gray1000 : colors.gray800}
    >
      {children}
    </Typography>
  ),
};

/** Every opening of a shop draws a tab anew: nothing of the shop before stays in it. */
function OfOneShop({ Screen }: { Screen: ComponentType }) {
  const shop = useShopAdminStore((state) => state.shopAdminPreview);
  const [session, setSession] = useState({ shop, count: 0 });
  if (shop !== session.shop) setSession({ shop, count: session.count + 1 });
  return <Screen key={session.count} />;
}
const tabs = AdminBottomBarScreens.map(({ Screen, ...tab }) => ({
  ...tab,
  Screen: () => <OfOneShop Screen={Screen} />,
}));

/** Leads to the list when the shop was removed from it and no other took its place. */
function useOpenShopOnly() {
  const isFocused = useIsFocused();
  useEffect(() => {
    const { shopAdminPreview } = useShopAdminStore.getState();
    if (isFocused && !shopAdminPreview)
      navigateNow('PreviewNavigator', { screen: 'PreviewScreen' });
  }, [isFocused]);
}

/** The admin tabs of one shop. */
export function AdminBottomNavigator() {
  const { t } = useTranslation();
  const bottom = useSafeAreaInsets().bottom || 16;
  useOpenShopOnly();

  return (
    <Tab.Navigator
      backBehavior={backBehavior}
      safeAreaInsets={{ bottom }}
      screenOptions={{ ...screenOptions, tabBarStyle: [styles.bar, { height: bottom + 60 }] }}
      screenLayout={({ children }: { children: ReactElement }) => (
        <TabLayout>
          <ScreenBoundary>{children}</ScreenBoundary>
        </TabLayout>
      )}
    >
      {tabs.map(({ name, title, icon, iconFocused, Screen }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={Screen}
          options={{
            title: t(title),
            tabBarIcon: ({ focused }) => (
              <Icon xml={focused ? iconFocused : icon} size={24} color={colors.gray1000} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 8, borderTopWidth: 0, backgroundColor: colors.white },
});
