import { StyleSheet } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import type { DesignSettings } from '@/stores/branding';
import { parseDimensionValue } from '@/theme/parseStyleSetting';
import { pressOf, type QuickNavigationEntry } from './shortcuts';
import { ShortcutImage } from './ShortcutImage';

/** The width of a tile in a row. */
export const TILE = 80;

interface NavigationItemProps {
  item: QuickNavigationEntry;
  data: DesignSettings;
  /** In a grid the cell gives the tile its width. */
  typeRender: 'grid' | 'slider';
}

/** A shortcut as a small tile: a picture with its name below. */
export function NavigationItem({ item, data, typeRender }: NavigationItemProps) {
  const press = pressOf(item);
  const side = Number(parseDimensionValue(data.width)) || 56;
  return (
    <TouchableOpacity
      disabled={!press}
      onPress={press}
      style={[
        styles.tile,
        { gap: Number(data.gap_inside ?? 8) || 0 },
        typeRender === 'slider' && styles.inRow,
      ]}
    >
      <ShortcutImage shortcut={item} settings={data} iconStyle={styles.icon} iconSize={side / 2} />
      <Typography fontSize={12} numberOfLines={2} textAlign="center" style={styles.title}>
        {item.title}
      </Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  inRow: { width: TILE },
  icon: { backgroundColor: '#F1F1F1' },
  title: { maxWidth: '100%', paddingHorizontal: 2 },
});
