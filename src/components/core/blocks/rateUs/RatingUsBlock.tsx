import { StyleSheet } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';
import { useStoreListing } from './useStoreListing';

/** Asks shoppers to rate the app and leads them to where they can. */
export default function RatingUsBlock({ settings = {}, elements }: ElementProps) {
  const { theme } = useTheme();
  const openListing = useStoreListing();
  const icon = elements?.image?.settings?.image_url;
  const row = {
    paddingHorizontal: Number(settings.padding_horizontal) || 16,
    paddingVertical: Number(settings.padding_vertical) || 12,
    borderColor: theme.divide_color,
    borderRadius: theme.border_radius,
    backgroundColor: theme.background,
  };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      onPress={() => void openListing()}
      style={[styles.row, row]}
    >
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Typography colorVariant="primary" style={styles.text}>
        {settings.call_to_action_text}
      </Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    outlineOffset: -3, // the block would cut off the keyboard's ring outside of the row
  },
  icon: { width: 24, height: 24 },
  text: { flexShrink: 1, textAlign: 'center' },
});
