import { CONFIG } from '@/config/config';

/** The built-in address of navigation icons; empty in a build without an icon host. */
export const bottomTabIconUrlDefault =
  CONFIG.NAVIGATION_ICON_URL &&
  `${CONFIG.NAVIGATION_ICON_URL}/images/nav_icons_svg/{{icon_name}}.svg`;

/** The address that a template gives an icon; icons always travel over a secured connection. */
export const iconAddress = (template: string, icon: string) =>
  template.replace('{{icon_name}}', icon).replace(/^[^:]*:/, 'https:');
