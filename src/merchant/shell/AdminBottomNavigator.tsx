import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type ComponentType, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBoundary } from '@/components/screen/ScreenBoundary';
import { TabLayout } from '@/components/screen/TabLayout';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { backBehavior } from '@/routing/webAddresses';
import { navigateNow } from '@/routing/navigate';
import { areQueriesOn } from '@/services/clients/queryClient';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import { HeaderTitle } from '../frame/HeaderTitle';
import { AdminNotOpened, resumeShop } from '../services/enterShop';
import { useAdmin } from '../services/useAdmin';
import { AdminBottomBarScreens } from './AdminBottomBarScreens';

const Tab = createBottomTabNavigator();

const screenOptions: BottomTabNavigationOptions = {
  headerTitleAlign: 'center',
  headerTitle: HeaderTitle,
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

/** A preview of the shop switches the queries off: who comes back from there opens the shop again. */
function useReopening() {
  const { initialAdmin } = useAdmin();
  const reopen = useEffectEvent(async () => {
    const shop = useShopAdminStore.getState().shopAdminPreview;
    const openList = () => navigateNow('PreviewNavigator', { screen: 'PreviewScreen' });
    if (!shop?.shopDomain) return openList(); // it was removed, and no other took its place
    if (areQueriesOn()) return undefined;
    try {
      await initialAdmin({ shopify_domain: shop.shopDomain, access_token: shop.accessToken });
    } catch (error) {
      if (!(error instanceof AdminNotOpened)) return resumeShop(); // each tab says what it lacks
      if (error.reason !== 'another shop') openList();
    }
    return undefined;
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void reopen();
  }, [isFocused]);
}

/** The admin tabs of one shop. */
export function AdminBottomNavigator() {
  const { t } = useTranslation();
  const bottom = useSafeAreaInsets().bottom || 16;
  useReopening();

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
