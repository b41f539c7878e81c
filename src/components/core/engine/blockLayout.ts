import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { ScreenSettings } from '@/stores/appDesign';
import type { DesignSettings } from '@/stores/branding';
import type { Theme } from '@/theme/theme';

interface Sources {
  /** Asked for by the screen that shows the block. */
  gap?: number;
  settings: DesignSettings;
  screenSettings?: ScreenSettings;
  theme: Pick<Theme, 'block_gap' | 'gap_title'>;
  /** Laid over the frame by one of the elements. */
  style?: StyleProp<ViewStyle>;
}

// Some designs hold their lengths as texts.
const length = (value: unknown) => Number(value) || 0;

/** The spaces in and around a block. In gaps a 0 counts; in side paddings the next source has its say. */
export function blockLayout({ gap, settings, screenSettings = {}, theme, style }: Sources) {
  const paddingVertical = screenSettings.block_padding_vertical ?? settings.padding_vertical;
  return {
    gapBlock: length(gap ?? screenSettings.block_gap ?? theme.block_gap ?? 16),
    gapTitle: length(settings.gap ?? screenSettings.gap_title ?? theme.gap_title ?? 8),
    paddingHorizontalBlock:
      length(screenSettings.body_padding_horizontal) ||
      length(screenSettings.block_padding_horizontal) ||
      length(settings.padding_horizontal) ||
      length(StyleSheet.flatten(style)?.paddingHorizontal),
    paddingVerticalBlock: paddingVertical === undefined ? undefined : length(paddingVertical),
  };
}
