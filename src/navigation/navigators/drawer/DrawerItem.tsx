import { useEffect } from 'react';
import { I18nManager, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import { contentAlign } from './alignment';
import type { DrawerMenuItem } from './menuItems';
import { useSideMenu } from './useSideMenu';

export interface DrawerItemProps {
  item: DrawerMenuItem;
  isTopLevel?: boolean;
  /** It leads to the page in front. */
  isFocused?: boolean;
  isExpanded?: boolean;
  onPressItemDetail: (item: DrawerMenuItem) => void;
}

/** One entry of the side menu. */
export function DrawerItem({
  item,
  isTopLevel = false,
  isFocused = false,
  isExpanded,
  onPressItemDetail,
}: DrawerItemProps) {
  const { theme } = useTheme();
  const { settings } = useSideMenu();
  const hasLargeText = useWindowDimensions().fontScale > 1.2;
  const hasMore = item.items.length > 0;
  const align = contentAlign(settings);
  const isCentred = align === 'center';
  const size = (isTopLevel && settings.font_size_top_level) || settings.font_size || 14;
  const weight = (isTopLevel && settings.font_weight_top_level) || settings.font_weight || 500;
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      aria-expanded={isExpanded}
      accessibilityState={{ selected: isFocused }}
      hitSlop={{ top: 2, bottom: 2 }}
      onPress={() => onPressItemDetail(item)}
      style={[
        styles.row,
        isFocused && {
          backgroundColor: hexToRgba(theme.button_background_color, 0.3),
          borderRadius: theme.button_border_radius,
        },
      ]}
    >
      {isCentred && <View style={styles.end} />}
      {item.imageUrl ? <Image source={item.imageUrl} style={styles.picture} /> : null}
      <Typography
        numberOfLines={hasLargeText ? 3 : 1} // of which one line holds a word or two
        fontSize={Number(size)}
        fontWeight={weight}
        color={settings.text_color}
        style={[styles.title, isCentred && styles.centred, align === 'right' && styles.atEnd]}
      >
        {item.title}
      </Typography>
      {(hasMore || isCentred) && (
        <View style={styles.end}>
          {hasMore && (
            <Chevron isExpanded={isExpanded ?? false} color={settings.text_color || theme.text} />
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

/** Degrees from the end of the line to downwards. */
const OPEN = I18nManager.isRTL ? -90 : 90;

function Chevron({ isExpanded, color }: { isExpanded: boolean; color: string }) {
  const rotation = useSharedValue(0);
  useEffect(() => rotation.set(withTiming(isExpanded ? OPEN : 0)), [rotation, isExpanded]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
  return (
    <Animated.View style={turned}>
      <Icon name="chevron-right-outline" size={20} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
  },
  picture: { width: 50, height: 50, borderRadius: 8 },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  atEnd: { textAlign: 'right' },
  /** As wide on both sides of a centred title. */
  end: { width: 20 },
});
