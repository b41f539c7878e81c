/*
 * Builds two themes for a shop: its usual design and an evening variant derived from it, which
 * flips dark mode and recolors the buttons.
 */
import { hosts } from '../../hosts';
import { shops, type Domain } from '../shops';
import { gardenDesign } from './garden';
import { picture } from './parts';
import { design } from '.';

/** Each shop has its theme and one that its merchant still works on. */
export const themesOf = (domain: Domain) => {
  const { theme, icon } = shops[domain];
  const own = domain === hosts.garden ? gardenDesign : design;
  // Later spreads win, so the shop's own design gives way to the fields below. An icon such as
  // 'a/b.png' becomes 'a/b'.
  const usual = {
    ...own,
    branding: {
      ...own.branding,
      ...(domain !== hosts.shop && { app_name: shops[domain].name, app_name_mode: 'text' }),
      splash_screen_type: 'ss_logo',
      splash_screen_image: picture(domain === hosts.shop ? 'shop/logo' : icon.split('.')[0]!),
      additional_features: ['full_splash_screen'],
    },
  };
  const evening = {
    ...usual,
    branding: {
      ...usual.branding,
      dark_mode: !usual.branding.dark_mode,
      app_name: `${shops[domain].name} at night`,
      app_name_mode: 'text',
      app_name_color: '#C2703D',
      button_background_color: '#C2703D',
      button_text_color: '#FFFFFF',
    },
  };
  // Keys are strings: theme 7 gives '7' and '8', so 8 must stay free.
  return new Map([
    [String(theme), usual],
    [String(theme + 1), evening],
  ]);
};
