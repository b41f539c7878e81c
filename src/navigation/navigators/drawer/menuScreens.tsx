import type { ComponentType, ReactElement } from 'react';
import { Header } from '@/components/header/Header';
import { findTab } from '@/navigation/routing/designLinks';
import { homeRoute } from '@/navigation/routing/homeScreen';
import { CommonScreenStack } from '@/navigation/routing/routes';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { homeLayout, ScreenFrame } from '../ScreenFrame';
import { screens } from '../screens';
import type { DrawerMenuItem } from './menuItems';

export interface MenuScreen {
  name: string;
  title?: string;
  component: ComponentType;
  layout: (props: { children: ReactElement }) => ReactElement;
}

/** A home screen has a route of its own each; every other screen is one of the root stack's, too. */
function screenOf(name: string): MenuScreen | undefined {
  if (name.startsWith('HomeScreen')) {
    const home = useAppDesignStore.getState().home.find(({ id }) => homeRoute(id) === name);
    return { name, title: home?.name, component: HomeScreen, layout: homeLayout };
  }
  const route = CommonScreenStack.screens.find((entry) => entry.name === name);
  const { Screen, Header: OwnHeader } = screens[name] ?? {};
  if (!route || route.later || !Screen) return undefined;
  const { title, headerShown } = route.options ?? {};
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
