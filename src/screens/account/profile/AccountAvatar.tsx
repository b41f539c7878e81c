import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import type { DesignSettings } from '@/stores/branding';
import { useAppStore } from '@/stores/appStore';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { initialsOf } from './initials';

/** The customer's initials, half over the cover. */
export function AccountAvatar({ settings }: { settings?: DesignSettings }) {
  const { theme, darkMode } = useTheme();
  const { id, displayName } = useAppStore((state) => state.customer);
  const accent = theme.button_background_color;
  return (
    <View aria-hidden style={[styles.circle, !id && styles.guest]}>
      {id ? (
        <>
          <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: accent }]} />
          <Typography
            maxFontSizeMultiplier={1.2}
            fontWeight={settings?.font_weight || 600}
            fontSize={Number(settings?.font_size || 36)}
            color={readableOn(WHITE, accent)}
          >
            {initialsOf(displayName)}
          </Typography>
        </>
      ) : (
        <Icon
          name="user"
          size={65}
          color={darkMode ? theme.background : theme.secondary_text_color}
        />
      )}
    </View>
  );
}

const SIZE = 100;
const WHITE = '#FFFFFF';
const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE,
  },
  guest: { backgroundColor: '#EDEEEF' },
  tint: { opacity: 0.1 },
});
