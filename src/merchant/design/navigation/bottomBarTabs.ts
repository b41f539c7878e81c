import { BottomTabList } from '@/routing/bottomTabList';
import type { BottomBarItem } from '@/stores/navigation';

/** What a bottom bar may hold, fewest and most. */
export const FEWEST_TABS = 3;
export const MOST_TABS = 5;

/** A tab that this shop can have. */
export interface OfferedTab {
  key: string;
  /** Name of a navigation icon. */
  icon?: string;
  /** A text or its key. */
  title: string;
}

const tabOf = (key: string): OfferedTab[] => {
  const tab = BottomTabList[key];
  return tab ? [{ key, icon: tab.icon, title: tab.title }] : [];
};

interface Shop {
  hasLoyalty: boolean;
  homeScreens: { id: number | string; name?: string | null; icon?: string | null }[];
}

/** The design's home screens take the place of the built-in home tab. */
export const offeredTabs = ({ hasLoyalty, homeScreens }: Shop): OfferedTab[] => [
  ...Object.keys(BottomTabList)
    .filter((key) => key !== 'home' && key !== 'loyalty')
    .flatMap(tabOf),
  ...(hasLoyalty ? tabOf('loyalty') : []),
  ...homeScreens.map(({ id, name, icon }) => ({
    key: `screen=${id}`,
    icon: icon ?? undefined,
    title: name ?? '',
  })),
];

/**
 * Parts what a shop can have into what its bar shows and what could be added. What the shop can't have,
 * or has already, is not shown.
 */
export function sortOutTabs(bar: BottomBarItem[], offered: OfferedTab[]) {
  const addable = [...offered];
  const shown: OfferedTab[] = [];
  /** Where in the bar the shown ones stand. */
  const places: number[] = [];
  bar.forEach(({ key }, place) => {
    const found = addable.findIndex((tab) => tab.key === key);
    if (found < 0) return;
    shown.push(...addable.splice(found, 1));
    places.push(place);
  });
  return { shown, places, addable };
}

interface Rewriting {
  bar: BottomBarItem[];
  offered: OfferedTab[];
  /** All that the shop can have is known. Until then a tab that is not shown may still be a good one. */
  isComplete: boolean;
}

const keyOnly = ({ key }: OfferedTab): BottomBarItem => ({ key });

/** The bar with one more tab; nothing when it is full. */
export function addTab(key: string, { bar, offered, isComplete }: Rewriting) {
  if (bar.length < MOST_TABS) return [...bar, { key }];
  const { shown } = sortOutTabs(bar, offered);
  // with so few to be seen none can be removed: then what the shop lacks makes room
  const isStuck = isComplete && shown.length <= FEWEST_TABS;
  return isStuck ? [...shown.map(keyOnly), { key }] : undefined;
}

/** The bar without that tab. */
export function removeTab(key: string, { bar, offered, isComplete }: Rewriting) {
  const { shown, places } = sortOutTabs(bar, offered);
  if (isComplete) return shown.filter((tab) => tab.key !== key).map(keyOnly);
  const gone = places[shown.findIndex((tab) => tab.key === key)];
  return bar.filter((_tab, place) => place !== gone);
}

/** The bar with its shown tabs in a new order. */
export function reorderTabs(sorted: OfferedTab[], { bar, offered, isComplete }: Rewriting) {
  if (isComplete) return sorted.map(keyOnly);
  const { places } = sortOutTabs(bar, offered);
  const reordered = [...bar];
  sorted.forEach((tab, index) => {
    const place = places[index];
    if (place !== undefined) reordered[place] = keyOnly(tab);
  });
  return reordered;
}
