import { StyleSheet, View } from 'react-native';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { accentColor } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';
import { loyaltyRedeemBadgeCountIcon } from '../icons';

/** How often a code can be used. */
export function UsageBadge({ count }: { count: number }) {
  const { theme } = useTheme();
  const accent = accentColor(theme);
  if (!count) return null;
  return (
    <View style={styles.badge}>
      <View style={[styles.count, { backgroundColor: accent }]}>
        <Typography fontSize={9} fontWeight={600} color={theme.button_text_color}>
          {`x${count}`}
        </Typography>
      </View>
      <SvgText xml={loyaltyRedeemBadgeCountIcon} fill={accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 6, end: -4, alignItems: 'flex-end' },
  count: { paddingHorizontal: 6, borderTopStartRadius: 4, borderBottomStartRadius: 4 },
});
