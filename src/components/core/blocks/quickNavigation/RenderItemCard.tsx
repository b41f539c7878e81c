import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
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
  const ground: string = settings.background_color || colors.white;
  const ink = readableOn(ground, colors.black);
  const press = pressOf(item);
  const image = elements?.image?.settings;
  return (
    <TouchableOpacity
      disabled={!press}
      onPress={press}
      style={[
        styles.card,
        {
          gap: Number(settings.gap ?? 12) || 0,
          borderRadius: Number(settings.border_radius ?? 8) || 0,
          backgroundColor: ground,
        },
        isCurrent ? styles.current : styles.other,
      ]}
    >
      <ShortcutImage
        shortcut={item}
        settings={image}
        iconStyle={styles.icon}
        iconColor={readableOn(image?.background_color || ground, colors.black)}
        iconSize={Number(image?.width_icon) || 24}
      />
      <View style={styles.texts}>
        <Typography numberOfLines={1} fontSize={14} lineHeight={20} fontWeight={600} color={ink}>
          {item.title}
        </Typography>
        {item.sub_title ? (
          <Typography
            numberOfLines={2}
            fontSize={13}
            lineHeight={16}
            color={ink === colors.black ? colors.gray700 : colors.gray500}
          >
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
  icon: { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.08)' },
  texts: { flex: 1, gap: 4 },
});
