import { StyleSheet, type ViewStyle } from 'react-native';
import { parseBorderRadius, parseStyleSetting } from '@/theme/parseStyleSetting';
import type { CardDesign } from './useCardDesign';

/** The box of a card and of its skeleton. Only a card that its content doesn't fill has round corners. */
export const cardStyle = ({ settings }: CardDesign): ViewStyle => ({
  ...parseStyleSetting(settings),
  borderRadius: settings.padding ? parseBorderRadius(settings.border_radius) : 0,
  overflow: settings.padding ? 'hidden' : 'visible',
});

export const cardStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  body: { gap: 4, flexGrow: 1 },
});
