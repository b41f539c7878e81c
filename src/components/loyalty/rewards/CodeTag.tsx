import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { accentColor } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

/** A reward's code on a small tag. */
export function CodeTag({ code }: { code?: string }) {
  const { theme } = useTheme();
  const ground = accentColor(theme);
  if (!code) return null;
  return (
    <View style={[styles.tag, { backgroundColor: ground }]}>
      <Typography
        selectable
        fontSize={10}
        color={readableOn(ground, colors.white)}
        numberOfLines={1}
      >
        {code}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    borderRadius: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
});
