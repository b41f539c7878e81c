import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { colors } from '@/theme/palette';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { openAction } from './openAction';

/** An entry as the merchant set it up. */
export interface AccountAction {
  type: string;
  /** A text or its key. */
  title?: string;
  /** The address of an SVG picture. */
  icon?: string;
  visibility?: boolean;
}

interface ProfileItemProps extends AccountAction, Pick<ElementProps, 'elements'> {
  iconSize?: number;
  layout?: 'row' | 'grid';
  /** Of a cell in the grid. */
  hasFrame?: boolean;
}

/** One entry of the account's menu, as a row or as a cell of a grid. */
export function ProfileItem({
  type,
  title,
  icon,
  iconSize = 20,
  elements = {},
  layout = 'row',
  hasFrame = false,
}: ProfileItemProps) {
  const { theme } = useTheme();
  const { type_border, show_background, gap, ...look } = elements.item?.settings ?? {};
  const { icon_background, width = 22 } = elements.icon?.settings ?? {};
  const picture = (
    <Icon
      url={icon}
      size={iconSize}
      color={icon_background ? theme.button_text_color : theme.primary_text_color}
    />
  );
  const open = () => openAction(type);

  if (layout === 'grid') {
    const {
      padding_top: _top,
      padding_bottom: _bottom,
      padding_horizontal: _sides,
      padding_vertical: _ends,
      ...cell
    } = look;
    return (
      <TouchableOpacity
        onPress={open}
        style={[styles.cell, hasFrame && styles.frame, parseStyleSetting(cell)]}
      >
        {picture}
        <TextElement settings={elements.title?.settings} value={title} style={styles.centered} />
      </TouchableOpacity>
    );
  }
  return (
    <TouchableOpacity
      onPress={open}
      style={[
        styles.row,
        parseStyleSetting(look),
        show_background && { backgroundColor: theme.divide_color },
        type_border === 'bottom' && { borderBottomWidth: 1, borderColor: theme.divide_color },
      ]}
    >
      <View style={[styles.start, { gap: Number(gap ?? 16) }]}>
        <View
          style={[
            styles.icon,
            icon_background
              ? [styles.disc, { backgroundColor: theme.button_background_color }]
              : { width: Number(width), height: Number(width) },
          ]}
        >
          {picture}
        </View>
        <View style={styles.title}>
          <TextElement settings={elements.title?.settings} value={title} />
        </View>
      </View>
      <Icon name="chevron-right" size={iconSize} color={theme.secondary_text_color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  disc: { width: 32, height: 32, borderRadius: 20 },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 12,
  },
  frame: { borderWidth: 1, borderColor: colors.gray300 },
  centered: { textAlign: 'center' },
});
