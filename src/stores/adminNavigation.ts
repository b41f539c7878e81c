import { keepEdits } from '@/utils/keepEdits';
import { createStore } from './createStore';
import type { DesignNavigation } from './navigation';

type BottomBarDraft = NonNullable<DesignNavigation['bottom_bar']>;
type SideMenuDraft = NonNullable<DesignNavigation['side_menu']>;

/** The two halves of a navigation document, both there. */
export interface NavigationDraft {
  bottom_bar: BottomBarDraft;
  side_menu: SideMenuDraft;
}

interface AdminNavigationState {
  /** The merchant's unsaved bottom bar. */
  bottomBarDraft: BottomBarDraft;
  /** The merchant's unsaved side menu. */
  sideMenuDraft: SideMenuDraft;
  /** The saved navigation that the drafts were made from. */
  navigationBase?: NavigationDraft;
  /** These two lay single edits over a draft. */
  setBottomBarDraft(partial: BottomBarDraft): void;
  setSideMenuDraft(partial: SideMenuDraft): void;
  /**
   * Takes the navigation that the server has. Unsaved edits of the same shop's stay; after a save those are edits that
   * were made since the drafts were `sent`.
   */
  loadNavigationDraft(saved: NavigationDraft, sent?: NavigationDraft): void;
  /** Puts the saved navigation in the place of both drafts. */
  replaceNavigationDraft(saved: NavigationDraft): void;
  clearNavigationDraft(): void;
}

/** What a shop has whose server knows of no bar or no menu. */
export const emptyNavigation = (): NavigationDraft => ({
  bottom_bar: { is_enabled: true, data: [] },
  side_menu: { is_enabled: true, background_image: '', data: [] },
});

const asDrafts = ({ bottom_bar, side_menu }: NavigationDraft) => ({
  bottomBarDraft: bottom_bar,
  sideMenuDraft: side_menu,
});

export const useAdminNavigationStore = createStore<AdminNavigationState>((set, get) => ({
  ...asDrafts(emptyNavigation()),
  setBottomBarDraft: (partial) =>
    set(({ bottomBarDraft }) => ({ bottomBarDraft: { ...bottomBarDraft, ...partial } })),
  setSideMenuDraft: (partial) =>
    set(({ sideMenuDraft }) => ({ sideMenuDraft: { ...sideMenuDraft, ...partial } })),
  loadNavigationDraft: (saved, sent) => {
    const { bottomBarDraft, sideMenuDraft, navigationBase } = get();
    const draft = { bottom_bar: bottomBarDraft, side_menu: sideMenuDraft };
    const base = sent ?? navigationBase;
    set({ ...asDrafts(keepEdits(saved, { draft, base })), navigationBase: saved });
  },
  replaceNavigationDraft: (saved) => set({ ...asDrafts(saved), navigationBase: saved }),
  clearNavigationDraft: () => set({ ...asDrafts(emptyNavigation()), navigationBase: undefined }),
}));
