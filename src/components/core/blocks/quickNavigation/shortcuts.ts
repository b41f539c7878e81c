import { isRecord } from '@/utils/records';
import { navigateInApp, parseLink } from '@/routing/designLinks';
import type { DesignElement, DesignSettings } from '@/stores/branding';

/** A shortcut as the merchant wrote it down. */
export interface QuickNavigationEntry {
  title?: string;
  /** On cards only. */
  sub_title?: string;
  /** "system" for one of the app's own icons; else the value is a picture's address. */
  image_type?: string;
  image_value?: string;
  redirect_to?: string;
}

/** Those that the merchant lets shoppers see. */
export const shortcutsOf = ({ navigations }: DesignSettings): QuickNavigationEntry[] =>
  Array.isArray(navigations)
    ? navigations
        .filter((entry): entry is DesignElement => isRecord(entry))
        .flatMap(({ settings }) => (settings?.visibility === true ? [settings] : []))
    : [];

/** What a press on a shortcut does; nothing for one that leads nowhere. */
export function pressOf({ redirect_to, title = '' }: QuickNavigationEntry) {
  const link = parseLink(redirect_to);
  return link && (() => void navigateInApp({ ...link, params: { title } }));
}
