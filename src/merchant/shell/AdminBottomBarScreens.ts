import { lazyScreen, type LazyScreen } from '@/components/screen/lazyScreen';
import type { AdminTab } from '@/routing/routeParams';
import type { RouteWithin } from '@/routing/routes';
import {
  dashboardIcon,
  dashboardOutlineIcon,
  editAppFillIcon,
  editIcon,
  notificationFillIcon,
  notificationIcon,
  settingIconFill,
  settingOutlineIcon,
} from '../icons';

const screens: Record<RouteWithin<'AdminBottomNavigator'>, LazyScreen> = {
  DashboardScreen: lazyScreen(() => import('../dashboard/DashboardScreen'), 'DashboardScreen'),
  SettingsScreen: lazyScreen(() => import('../dashboard/SettingsScreen'), 'SettingsScreen'),
  NotificationManageScreen: lazyScreen(
    () => import('../campaigns/NotificationManageScreen'),
    'NotificationManageScreen',
  ),
  AppDesignScreen: lazyScreen(() => import('../design/AppDesignScreen'), 'AppDesignScreen'),
};

interface AdminBottomBarScreen {
  name: AdminTab;
  title: string;
  icon: string;
  iconFocused: string;
}
const tabs: AdminBottomBarScreen[] = [
  {
    name: 'DashboardScreen',
    title: 'zudovod:dashboard_title',
    icon: dashboardOutlineIcon,
    iconFocused: dashboardIcon,
  },
  {
    name: 'AppDesignScreen',
    title: 'zudovod:edit_title',
    icon: editIcon,
    iconFocused: editAppFillIcon,
  },
  {
    name: 'NotificationManageScreen',
    title: 'zudovod:notification_title',
    icon: notificationIcon,
    iconFocused: notificationFillIcon,
  },
  {
    name: 'SettingsScreen',
    title: 'zudovod:settings',
    icon: settingOutlineIcon,
    iconFocused: settingIconFill,
  },
];

export const AdminBottomBarScreens = tabs.map((tab) => ({ ...tab, Screen: screens[tab.name] }));
