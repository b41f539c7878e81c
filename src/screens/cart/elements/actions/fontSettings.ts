import type { TextStyle } from 'react-native';
import type { DesignElement } from '@/stores/branding';

interface Font {
  font_size?: number;
  font_weight?: TextStyle['fontWeight'];
}

/** How the two ends of a row are written. */
export interface FontSettings {
  label: Font;
  value: Font;
}

export const fontSettingsOf = ({ settings = {} }: DesignElement = {}): FontSettings => ({
  label: { font_size: settings.label_font_size, font_weight: settings.label_font_weight },
  value: { font_size: settings.value_font_size, font_weight: settings.value_font_weight },
});
