import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { bottomTabIconUrlDefault, iconAddress } from '@/routing/iconAddress';
import type { DesignSettings } from '@/stores/branding';
import { colors } from '@/theme/palette';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import type { QuickNavigationEntry } from './shortcuts';

interface ShortcutImageProps {
  shortcut: QuickNavigationEntry;
  /** The design of the box that the picture stands in. */
  settings?: DesignSettings;
  /** Under and around the app's own icons. */
  iconStyle?: ViewStyle;
  iconSize: number;
  iconColor?: string;
}

/** The picture of a shortcut, or one of the app's own icons in a box. */
export function ShortcutImage({
  shortcut,
  settings,
  iconStyle,
  iconSize,
  iconColor = colors.black,
}: ShortcutImageProps) {
  const { image_type, image_value = '' } = shortcut;
  const isIcon = image_type === 'system';
  return (
    <View
      style={[
        styles.box,
        !settings?.height && styles.square,
        parseStyleSetting(settings),
        isIcon && iconStyle,
      ]}
    >
      {isIcon ? (
        <ShortcutIcon name={`${image_value}-outline`} size={iconSize} color={iconColor} />
      ) : (
        <Image source={image_value} resizeMode="contain" style={styles.picture} />
      )}
    </View>
  );
}

/** The icon font stands in where a build has no address for icons, or the icon can't be had. */
function ShortcutIcon({ name, size, color }: { name: string; size: number; color: string }) {
  const glyph = <Icon name={name} size={size} color={color} />;
  if (!bottomTabIconUrlDefault) return glyph;
  return (
    <Icon
      url={iconAddress(bottomTabIconUrlDefault, name)}
      size={size}
      color={color}
      xmlProps={{ fallback: glyph }}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 56, alignItems: 'center', justifyContent: 'center' },
  square: { aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
});
