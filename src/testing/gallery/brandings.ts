import type { Branding, BrandingColors } from '@/stores/branding';

const light = (accent: string, ink: string, paper: string): BrandingColors => ({
  screen_background_color: paper,
  home_screen_background_color: paper,
  block_background_color: paper,
  divide_color: '#E3E0DA',
  primary_text_color: ink,
  secondary_text_color: '#5E6066',
  tertiary_text_color: '#85878D',
  label_text_color: '#FFFFFF',
  label_background_color: accent,
  search_text_color: ink,
  search_placeholder_color: '#85878D',
  search_background_color: '#F1EFEA',
  header_background_color: paper,
  header_icon_color: ink,
  bottom_background_color: paper,
  bottom_icon_color: '#85878D',
  bottom_active_icon_color: accent,
  icon_color: ink,
  sold_out_text_color: '#FFFFFF',
  sold_out_background_color: '#5E6066',
});

const dark = (accent: string): BrandingColors => ({
  ...light(accent, '#F4F2EE', '#17181B'),
  divide_color: '#34363B',
  secondary_text_color: '#B4B6BC',
  tertiary_text_color: '#8D9097',
  search_background_color: '#26282C',
});

const face = (weight: number) =>
  `/demo/cdn.quenlo.test/fonts/bricolage-grotesque-${weight}.ttf?v=1`;

export const BRANDINGS: Record<'plain' | 'merchant', Branding> = {
  plain: {
    app_name: 'Harbour & Co',
    app_name_mode: 'text',
    app_name_color: '#1F4FD8',
    button_background_color: '#1F4FD8',
    button_text_color: '#FFFFFF',
    border_radius: 8,
    button_border_radius: 8,
    light_color: light('#1F4FD8', '#1C1D21', '#FFFFFF'),
    dark_color: dark('#7C9CFF'),
  },
  merchant: {
    app_name: 'Harbour & Co',
    app_name_mode: 'text',
    app_name_color: '#B4532A',
    button_background_color: '#B4532A',
    button_text_color: '#FFF8F0',
    border_radius: 16,
    button_border_radius: 24,
    light_color: light('#B4532A', '#2B211C', '#FBF7F1'),
    dark_color: dark('#E88A5E'),
    user_font: {
      family: 'Bricolage Grotesque',
      files: { regular: face(400), 500: face(500), 700: face(700) },
    },
  },
};
