import { useEffect, useMemo, type ReactElement } from 'react';
import { Header } from '@/components/header/Header';
import { bottomTabs, type BottomTabEntry } from '@/routing/bottomTabs';
import { frontScreen, homeRoute } from '@/routing/homeScreen';
import { useNavigationData } from '@/services/design/useNavigationData';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import type { LazyScreen } from '@/components/screen/lazyScreen';
import { homeLayout, ScreenFrame } from './ScreenFrame';
import { screens } from './screens';

interface DrawnTab extends BottomTabEntry {
  component: LazyScreen;
  layout: (props: { children: ReactElement }) => ReactElement;
}

/** By then the first screen has what it needs; a press on a tab or a product should find its code there. */
const PRELOAD_AFTER = 2000;
const PRELOAD_PAUSE = 100;

const Nothing = () => null;

function draw(tab: BottomTabEntry): DrawnTab {
  if (tab.page === 'screen') return { ...tab, component: HomeScreen, layout: homeLayout };
  const { Screen = Nothing, Header: OwnHeader } = screens[tab.screen] ?? {};
  const layout = ({ children }: { children: ReactElement }) => (
    <ScreenFrame
      title={tab.title}
      headerShown={tab.headerShown}
      header={OwnHeader && <OwnHeader />}
      headerDefault={<Header title={tab.title} />}
    >
      {children}
    </ScreenFrame>
  );
  return { ...tab, component: Screen, layout };
}

/** The tabs with their screens; `first` is the route of the one that the shop opens with. */
export function useTabs() {
  const home = useAppDesignStore((state) => state.home);
  const enabledLoyalty = useAppStore((state) => state.enabledLoyalty);
  const bar = useNavigationData().bottom_bar;
  const tabs = useMemo(
    () => bottomTabs(bar, { home, enabledLoyalty }).map(draw),
    [bar, home, enabledLoyalty],
  );
  useEffect(() => {
    const others = ['ProductsScreen', 'ProductDetailScreen', 'SearchProductScreen'] as const;
    const next = [
      ...tabs.map(({ component }) => component),
      ...others.map((name) => screens[name]?.Screen),
    ];
    // one by one, so that a finger that scrolls by then gets its turn in between
    const timers = next.map((screen, place) =>
      setTimeout(() => screen?.preload?.(), PRELOAD_AFTER + place * PRELOAD_PAUSE),
    );
    return () => timers.forEach(clearTimeout);
  }, [tabs]);

  const front = frontScreen(home);
  const first = tabs.find(({ screen }) => front && screen === homeRoute(front.id)) ?? tabs[0];
  return { bar, tabs, first: first?.screen };
}
