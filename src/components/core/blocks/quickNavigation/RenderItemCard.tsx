import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { pressOf, type QuickNavigationEntry } from './shortcuts';
import { ShortcutImage } from './ShortcutImage';

interface RenderItemCardProps extends ElementProps {
  item: QuickNavigationEntry;
  /** In front, so it stands out. */
  isCurrent?: boolean;
}

/** A shortcut as a wide card: a picture with its words beside it. */
export function RenderItemCard({
  item,
  settings = {},
  elements,
  isCurrent = false,
}: RenderItemCardProps) {
  const { theme } = useTheme();
  const press = pressOf(item);
  const image = elements?.image?.settings;
  return (
    <TouchableOpacity
      disabled={!press}
      onPress={press}
      style={[
        styles.card,
        {
          gap: Number(settings.gap) || 12,
          borderRadius: Number(settings.border_radius ?? 8) || 0,
          backgroundColor: settings.background_color || colors.white,
        },
        isCurrent ? styles.current : styles.other,
      ]}
    >
      <ShortcutImage
        shortcut={item}
        settings={image}
        iconStyle={{ borderWidth: 1, borderColor: theme.divide_color }}
        iconSize={Number(image?.width_icon) || 24}
      />
      <View style={styles.texts}>
        <Typography
          numberOfLines={1}
          fontSize={14}
          lineHeight={20}
          fontWeight={600}
          color={colors.black}
        >
          {item.title}
        </Typography>
        {item.sub_title ? (
          <Typography numberOfLines={2} fontSize={13} lineHeight={16} color={colors.gray700}>
            {item.sub_title}
          </Typography>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 8, borderWidth: 0.5 },
  current: { borderColor: 'transparent', boxShadow: '0 4px 4px rgba(0, 0, 0, 0.12)' },
  other: { borderColor: 'rgba(0, 0, 0, 0.08)' },
  texts: { flex: 1, gap: 4 },
});
