import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import type { DesignSettings } from '@/stores/branding';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import type { VariantThumbnail } from './variantThumbnails';

interface ThumbnailProps {
  thumbnail: VariantThumbnail;
  settings?: DesignSettings;
  isShown: boolean;
  onPress: () => void;
}

/** One picture of the strip; crossed out when no variant with it is for sale. */
export function Thumbnail({ thumbnail, settings, isShown, onPress }: ThumbnailProps) {
  const { theme } = useTheme();
  const { url, altText, isAvailable } = thumbnail;
  const look = { width: 56, aspectRatio: 1, ...parseStyleSetting(settings) };
  const { borderRadius } = look;
  return (
    <TouchableOpacity
      accessibilityLabel={altText || undefined}
      aria-selected={isShown}
      disabled={!isAvailable}
      onPress={onPress}
    >
      <Image source={url} style={[look, !isAvailable && styles.soldOut]} />
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.frame,
          { borderRadius, borderColor: isShown ? theme.text : theme.divide_color },
        ]}
      >
        {isAvailable ? null : <View style={styles.line} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  soldOut: { opacity: 0.4 },
  frame: { borderWidth: 1, overflow: 'hidden', justifyContent: 'center' },
  line: { width: '100%', height: 2, backgroundColor: 'white', transform: [{ rotate: '45deg' }] },
});
