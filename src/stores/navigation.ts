import type { DesignSettings } from './branding';

export interface BottomBarItem {
  /** A built-in tab, or "screen=" followed by the id of a home screen. */
  key: string;
  icon?: string;
  title?: string;
  order?: number;
}

export interface SideMenuItem {
  id?: number | string;
  title?: string;
  redirect_to?: unknown;
  items?: SideMenuItem[];
  [member: string]: unknown;
}

/** The merchant's bottom bar and side menu. */
export interface DesignNavigation {
  bottom_bar?: {
    is_enabled?: boolean;
    icon_with_text?: boolean;
    data?: BottomBarItem[];
    settings?: DesignSettings;
  };
  side_menu?: {
    is_enabled?: boolean;
    background_image?: string | null;
    data?: SideMenuItem[];
    settings?: DesignSettings;
  };
}
