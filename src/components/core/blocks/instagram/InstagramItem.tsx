import { StyleSheet, View } from 'react-native';
import { ImageElement } from '@/components/core/engine/ImageElement';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import type { DesignSettings } from '@/stores/branding';
import { pictureOf, type InstagramMedia } from './useInstagramMedia';

interface InstagramItemProps {
  item: InstagramMedia;
  settings?: DesignSettings;
  onPress: (item: InstagramMedia) => void;
}

/** One post in the grid, with a sign on videos and albums. */
export function InstagramItem({ item, settings, onPress }: InstagramItemProps) {
  const badge = item.media_type && BADGES[item.media_type];
  return (
    <TouchableOpacity
      aria-label={item.caption || item.username || 'Instagram'}
      onPress={() => onPress(item)}
    >
      <ImageElement
        settings={{ ratio: 1, image_adjustment: 'cover', ...settings, redirect_to: undefined }}
        image_url={pictureOf(item)}
      />
      {badge ? (
        <View style={styles.badge}>
          <SvgText xml={badge} width={20} height={20} />
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

/** On a dark disc they are seen on every picture. */
const sign = (shape: string) =>
  `<svg viewBox="0 0 20 20"><circle cx="10" cy="10" r="10" fill="#000000" fill-opacity="0.5"/><path fill="#FFFFFF" d="${shape}"/></svg>`;
const BADGES: Partial<Record<string, string>> = {
  VIDEO: sign('M7.5 5.7v8.6l6.8-4.3z'),
  CAROUSEL_ALBUM: sign(
    'M8.2 5h5.6a1.2 1.2 0 0 1 1.2 1.2v5.6a1.2 1.2 0 0 1-1.2 1.2H8.2A1.2 1.2 0 0 1 7 11.8V6.2A1.2 1.2 0 0 1 8.2 5zM5 7.5h1.1v6.4h6.4V15H6.2A1.2 1.2 0 0 1 5 13.8z',
  ),
};

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 4, end: 4, pointerEvents: 'none' },
});
