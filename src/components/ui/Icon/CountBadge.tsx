import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/palette';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useBranding } from '@/theme/theme';
import { Typography } from '../Typography';

/** The small red count at an icon's upper end corner. */
export function CountBadge({ count, top = 2 }: { count: number; top?: number }) {
  const { branding } = useBranding();
  const isLong = count >= 100;
  return (
    <View
      style={[
        styles.badge,
        isLong && styles.long,
        { top },
        parseStyleSetting(branding.elements?.badge?.settings),
      ]}
    >
      <Typography
        fontWeight={600}
        fontSize={10}
        color={colors.white}
        maxFontSizeMultiplier={1.2}
        style={styles.text}
      >
        {isLong ? '99+' : count}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    end: -8,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    backgroundColor: '#D72C0D',
    borderRadius: 48,
    transform: [{ translateY: -9 }],
  },
  long: { width: 'auto', end: -14 },
  text: { width: '100%', paddingHorizontal: 4, textAlign: 'center', textAlignVertical: 'center' },
});
