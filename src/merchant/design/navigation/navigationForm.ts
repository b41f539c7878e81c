import { emptyNavigation, type NavigationDraft } from '@/stores/adminNavigation';
import type { BottomBarItem, DesignNavigation, SideMenuItem } from '@/stores/navigation';
import { recordOf, recordsOf } from '@/utils/records';

/**
 * The server names no entry of the side menu. The editors tell them apart by an id, which stays here: it goes by what
 * an entry says, so that one that is being edited is found again when the list is read anew in another order.
 */
function withIds(entries: SideMenuItem[]): SideMenuItem[] {
  const taken = new Set<unknown>();
  return entries.map((entry) => {
    let id = entry.id || `${entry.title} ${entry.redirect_to}`;
    while (taken.has(id)) id = `${id}+`;
    taken.add(id);
    return { ...entry, id, order: undefined }; // written anew at each save
  });
}

/** A tab with the title and the icon that the merchant may have given it, which no editor changes. */
const tabOf = ({ key, title, icon }: BottomBarItem): BottomBarItem => ({ key, title, icon });

/** The server's navigation as the editors work on it. What they don't know is kept for the way back. */
export function formatAdminNavigation(navigation: DesignNavigation): NavigationDraft {
  const empty = emptyNavigation();
  const bar = recordOf<NavigationDraft['bottom_bar']>(navigation.bottom_bar) ?? empty.bottom_bar;
  const menu = recordOf<NavigationDraft['side_menu']>(navigation.side_menu) ?? empty.side_menu;
  return {
    bottom_bar: { ...bar, data: recordsOf<BottomBarItem>(bar.data).map(tabOf) },
    side_menu: { ...menu, data: withIds(recordsOf(menu.data)) },
  };
}

/** The navigation as the server takes it. */
export const toSave = ({ bottom_bar, side_menu }: NavigationDraft): NavigationDraft => ({
  side_menu: {
    ...side_menu,
    data: side_menu.data?.map(({ title, redirect_to, items }, order) => ({
      title,
      redirect_to,
      order,
      items,
    })),
  },
  bottom_bar: {
    ...bottom_bar,
    data: bottom_bar.data?.map((tab, order) => ({ ...tabOf(tab), order })),
  },
});
