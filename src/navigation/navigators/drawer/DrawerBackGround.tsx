import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/components/ui/Image';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { useSideMenu } from './useSideMenu';

/** Keeps texts legible over any picture. */
const OVER_PICTURE = 0.8;

/** The merchant's picture and colour behind the side menu. */
export function DrawerBackGround({ style }: { style?: StyleProp<ViewStyle> }) {
  const { theme, darkMode } = useTheme();
  const { menu, settings } = useSideMenu();
  const picture = menu?.background_image;
  const backgroundColor = settings.overlay_color || (darkMode ? colors.black : colors.white);
  return (
    <View
      aria-hidden
      style={[styles.layer, { backgroundColor: theme.block_background_color }, style]}
    >
      {picture ? (
        <Image source={picture} showSkeleton={false} style={StyleSheet.absoluteFill} />
      ) : null}
      {Boolean(settings.overlay_color || picture) && (
        <View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor, opacity: picture ? OVER_PICTURE : 1 },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
