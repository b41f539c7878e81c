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
  /** As it was before the edits: a removed tab may come back. */
  saved?: BottomBarItem[];
  offered: OfferedTab[];
  /** All that the shop can have is known. Until then a tab that is not shown may still be a good one. */
  isComplete: boolean;
}

/** Tabs as the merchant's bar has or had them: some with a title and an icon of their own. */
const itemOf =
  ({ bar, saved = [] }: Rewriting) =>
  ({ key }: { key: string }): BottomBarItem =>
    [...bar, ...saved].find((item) => item.key === key) ?? { key };

/** The bar with one more tab; nothing when it is full. */
export function addTab(key: string, change: Rewriting) {
  const { bar, offered, isComplete } = change;
  const added = itemOf(change)({ key });
  if (bar.length < MOST_TABS) return [...bar, added];
  const { shown } = sortOutTabs(bar, offered);
  // with so few to be seen none can be removed: then what the shop lacks makes room
  const isStuck = isComplete && shown.length <= FEWEST_TABS;
  return isStuck ? [...shown.map(itemOf(change)), added] : undefined;
}

/** The bar without that tab. */
export function removeTab(key: string, change: Rewriting) {
  const { bar, offered, isComplete } = change;
  const { shown, places } = sortOutTabs(bar, offered);
  if (isComplete) return shown.filter((tab) => tab.key !== key).map(itemOf(change));
  const gone = places[shown.findIndex((tab) => tab.key === key)];
  return bar.filter((_tab, place) => place !== gone);
}

/** The bar with its shown tabs in a new order. */
export function reorderTabs(sorted: OfferedTab[], change: Rewriting) {
  const { bar, offered, isComplete } = change;
  const items = sorted.map(itemOf(change));
  if (isComplete) return items;
  const { places } = sortOutTabs(bar, offered);
  const reordered = [...bar];
  items.forEach((item, index) => {
    const place = places[index];
    if (place !== undefined) reordered[place] = item;
  });
  return reordered;
}
