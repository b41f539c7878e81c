import type { ComponentType, ReactElement } from 'react';
import { Header } from '@/components/header/Header';
import { findTab } from '@/routing/designLinks';
import { homeRoute } from '@/routing/homeScreen';
import type { RouteName } from '@/routing/routeParams';
import { CommonScreenStack, routeEntry } from '@/routing/routes';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { homeLayout, ScreenFrame } from '../ScreenFrame';
import { screens } from '../screens';
import type { DrawerMenuItem } from './menuItems';

interface MenuScreen {
  name: string;
  title?: string;
  component: ComponentType;
  layout: (props: { children: ReactElement }) => ReactElement;
}

/** A home screen has a route of its own each; every other screen is one of the root stack's, too. */
function screenOf(name: RouteName): MenuScreen | undefined {
  if (name.startsWith('HomeScreen')) {
    const home = useAppDesignStore.getState().home.find(({ id }) => homeRoute(id) === name);
    return { name, title: home?.name, component: HomeScreen, layout: homeLayout };
  }
  const { Screen, Header: OwnHeader } = screens[name] ?? {};
  if (!Screen || !Object.hasOwn(CommonScreenStack, name)) return undefined;
  const { title, headerShown } = routeEntry(name)?.options ?? {};
  const layout = ({ children }: { children: ReactElement }) => (
    <ScreenFrame
      title={title}
      headerShown={headerShown}
      header={OwnHeader && <OwnHeader />}
      headerDefault={<Header boxShadow title={title} />}
    >
      {children}
    </ScreenFrame>
  );
  return { name, title, component: Screen, layout };
}

/**
 * The screens that the menu's first level leads to stand beside the shop's first screen, each once, so
 * that the menu can be opened there again. What a tab shows stays with the tabs.
 */
export function menuScreens(items: DrawerMenuItem[], first: string): MenuScreen[] {
  const names = items
    .filter(
      ({ redirectPage, resourceId: redirectId, params }) =>
        !findTab({ redirectPage, redirectId, params }),
    )
    .map(({ screenName }) => screenName);
  return [...new Set(names)].flatMap((name) =>
    name && name !== first ? (screenOf(name) ?? []) : [],
  );
}
