import { createStore } from './createStore';
import type { DesignNavigation } from './navigation';

type BottomBarDraft = NonNullable<DesignNavigation['bottom_bar']>;
type SideMenuDraft = NonNullable<DesignNavigation['side_menu']>;

export interface AdminNavigationState {
  /** The merchant's unsaved bottom bar. */
  bottomBarDraft: BottomBarDraft;
  /** The merchant's unsaved side menu. */
  sideMenuDraft: SideMenuDraft;
  setBottomBarDraft(partial: BottomBarDraft): void;
  setSideMenuDraft(partial: SideMenuDraft): void;
  clearNavigationDraft(): void;
}

const empty = () => ({
  bottomBarDraft: { is_enabled: true, data: [] },
  sideMenuDraft: { is_enabled: true, background_image: '', data: [] },
});

export const useAdminNavigationStore = createStore<AdminNavigationState>((set) => ({
  ...empty(),
  setBottomBarDraft: (partial) =>
    set(({ bottomBarDraft }) => ({ bottomBarDraft: { ...bottomBarDraft, ...partial } })),
  setSideMenuDraft: (partial) =>
    set(({ sideMenuDraft }) => ({ sideMenuDraft: { ...sideMenuDraft, ...partial } })),
  clearNavigationDraft: () => set(empty()),
}));
