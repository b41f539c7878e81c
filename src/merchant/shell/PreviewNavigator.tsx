import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { lazyScreen, type LazyScreen } from '@/components/screen/lazyScreen';
import { ScreenBoundary } from '@/components/screen/ScreenBoundary';
import { useTranslation } from '@/i18n/translator';
import { routeEntry, type RouteWithin } from '@/routing/routes';
import { colors } from '@/theme/palette';
import { AdminBottomNavigator } from './AdminBottomNavigator';
import { PreviewScreen } from '../access/PreviewScreen';
import { HeaderTitle } from '../frame/HeaderTitle';
import { useMatchingShops } from '../services/matchShops';
import { useOpenedMessages } from '../services/useOpenedMessages';
import { HeaderLeftListAppPreview } from './HeaderLeftListAppPreview';

const PreviewStack = createNativeStackNavigator();

/** The first one opens. */
const screens = {
  PreviewScreen,
  AdminBottomNavigator,
  AuthenticateEmailScreen: lazyScreen(
    () => import('../access/AuthenticateEmailScreen'),
    'AuthenticateEmailScreen',
  ),
  AuthenticationSuccessfulScreen: lazyScreen(
    () => import('../access/AuthenticationSuccessfulScreen'),
    'AuthenticationSuccessfulScreen',
  ),
  ListAppPreviewScreen: lazyScreen(
    () => import('../access/ListAppPreviewScreen'),
    'ListAppPreviewScreen',
  ),
  BrandingScreen: lazyScreen(() => import('../design/branding/BrandingScreen'), 'BrandingScreen'),
  NotificationCreateListScreen: lazyScreen(
    () => import('../campaigns/NotificationCreateListScreen'),
    'NotificationCreateListScreen',
  ),
  NotificationCreateScreen: lazyScreen(
    () => import('../campaigns/NotificationCreateScreen'),
    'NotificationCreateScreen',
  ),
  SendNotificationScreen: lazyScreen(
    () => import('../campaigns/SendNotificationScreen'),
    'SendNotificationScreen',
  ),
  DateTimeNotificationScreen: lazyScreen(
    () => import('../campaigns/DateTimeNotificationScreen'),
    'DateTimeNotificationScreen',
  ),
  TimezoneNotificationScreen: lazyScreen(
    () => import('../campaigns/TimezoneNotificationScreen'),
    'TimezoneNotificationScreen',
  ),
  NavigationScreen: lazyScreen(
    () => import('../design/navigation/NavigationScreen'),
    'NavigationScreen',
  ),
  EditingNavigationScreen: lazyScreen(
    () => import('../design/navigation/EditingNavigationScreen'),
    'EditingNavigationScreen',
  ),
  AnalyticsScreen: lazyScreen(() => import('../analytics/AnalyticsScreen'), 'AnalyticsScreen'),
  OverviewAnalyticScreen: lazyScreen(
    () => import('../analytics/detailScreens'),
    'OverviewAnalyticScreen',
  ),
  ProductAnalyticScreen: lazyScreen(
    () => import('../analytics/detailScreens'),
    'ProductAnalyticScreen',
  ),
  SaleAnalyticScreen: lazyScreen(() => import('../analytics/detailScreens'), 'SaleAnalyticScreen'),
  TrafficAnalyticScreen: lazyScreen(
    () => import('../analytics/detailScreens'),
    'TrafficAnalyticScreen',
  ),
  MonthlyAnalyticScreen: lazyScreen(
    () => import('../analytics/detailScreens'),
    'MonthlyAnalyticScreen',
  ),
} satisfies Record<RouteWithin<'PreviewNavigator'>, LazyScreen>;

/** A phone's own header keeps its buttons off the edges; the one that is drawn in a browser must be told. */
const margins: object = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 16 },
};

const usual: NativeStackNavigationOptions = {
  ...margins,
  headerTitleAlign: 'center',
  headerTitle: ({ children }) => <HeaderTitle>{children}</HeaderTitle>,
  headerBackVisible: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.gray100 },
  contentStyle: { backgroundColor: colors.gray100 },
  headerLeft: ({ canGoBack }) => (
    <HeaderBackButton
      canGoBack={canGoBack}
      color={colors.black}
      icon={{ name: 'arrow-left-outline', size: 24 }}
    />
  ),
};

const own: Partial<Record<keyof typeof screens, NativeStackNavigationOptions>> = {
  PreviewScreen: { headerLeft: () => null },
  ListAppPreviewScreen: { headerLeft: () => <HeaderLeftListAppPreview /> },
};

const withBoundary = ({ children }: { children: ReactElement }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

/** The merchant's side of the preview app. */
export function PreviewNavigator() {
  const { t } = useTranslation();
  useMatchingShops();
  useOpenedMessages();
  return (
    // a shop that lies over it may have colours that this side can't draw with
    <ThemeProvider value={DefaultTheme}>
      <PreviewStack.Navigator screenOptions={usual} screenLayout={withBoundary}>
        {(Object.keys(screens) as (keyof typeof screens)[]).map((name) => {
          const { title, ...options } = routeEntry(name)?.options ?? {};
          return (
            <PreviewStack.Screen
              key={name}
              name={name}
              component={screens[name]}
              options={{ ...options, title: title ? t(title) : '', ...own[name] }}
            />
          );
        })}
      </PreviewStack.Navigator>
    </ThemeProvider>
  );
}
