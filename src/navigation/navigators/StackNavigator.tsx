import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState, type ComponentProps, type ReactElement } from 'react';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { bottomTabs } from '@/routing/bottomTabs';
import { firstRoute, homeRoute } from '@/routing/homeScreen';
import type { RootRoute } from '@/routing/routeParams';
import { MainStacksApp, routeEntry } from '@/routing/routes';
import { isMerchantRoute } from '@/routing/side';
import { useNavigationData } from '@/services/design/useNavigationData';
import { followStartAddress, startScreens } from '@/routing/webAddresses';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { OwnLook } from '@/theme/OwnLook';
import { wordOf } from '@/utils/records';
import { DrawerNavigator } from './drawer/DrawerNavigator';
import { homeLayout, ScreenFrame } from './ScreenFrame';
import { screens as otherScreens } from './screens';

const screens: typeof otherScreens = {
  ...otherScreens,
  DrawerNavigator: { Screen: DrawerNavigator },
};
const Stack = createNativeStackNavigator();
/** In a browser the stack opens with the screens that the page's address names. */
const startAtAddress: ComponentProps<typeof Stack.Navigator>['UNSTABLE_router'] = (original) => ({
  getInitialState: (options) => {
    const state = startScreens();
    return state
      ? original.getRehydratedState(
          state as Parameters<typeof original.getRehydratedState>[0],
          options,
        )
      : original.getInitialState(options);
  },
});

const frame = (name: RootRoute) => {
  const { title, headerShown } = routeEntry(name)?.options ?? {};
  const OwnHeader = screens[name]?.Header;
  return ({ children }: { children: ReactElement }) => (
    <OwnLook value={isMerchantRoute(name)}>
      <ScreenFrame
        title={title}
        headerShown={headerShown}
        header={OwnHeader && <OwnHeader />}
        headerDefault={<Header boxShadow title={title} headerLeft={<HeaderBackButton />} />}
      >
        {children}
      </ScreenFrame>
    </OwnLook>
  );
};

const routes = (Object.keys(MainStacksApp) as RootRoute[])
  .filter((name) => screens[name])
  .map((name) => ({ name, options: routeEntry(name)?.options, layout: frame(name) }));

/** The home screens that no tab shows; each has a route of its own. */
function useFurtherHomeScreens() {
  const home = useAppDesignStore((state) => state.home);
  const bar = useNavigationData().bottom_bar;
  const tabs = bar?.is_enabled ? bottomTabs(bar, { home, enabledLoyalty: false }) : [];
  return home
    .map(({ id, name }) => ({ route: homeRoute(id), title: wordOf(name) }))
    .filter(({ route }) => !tabs.some(({ screen }) => screen === route));
}

/** The app's full-screen routes. The gate shows it when the shop is loaded. */
export function StackNavigator() {
  const [first] = useState(firstRoute);
  const furtherHomeScreens = useFurtherHomeScreens();
  useEffect(followStartAddress, []);

  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={startAtAddress}
    >
      {routes.map(({ name, options, layout }) => {
        const Screen = screens[name]?.Screen;
        return (
          Screen && (
            <Stack.Screen
              key={name}
              name={name}
              component={Screen}
              options={{ ...options, headerShown: false }}
              layout={layout}
            />
          )
        );
      })}
      {furtherHomeScreens.map(({ route, title }) => (
        <Stack.Screen
          key={route}
          name={route}
          component={HomeScreen}
          options={{ title }}
          layout={homeLayout}
        />
      ))}
    </Stack.Navigator>
  );
}
