import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

const initials = (author: string) =>
  author
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => [...word][0]?.toUpperCase())
    .join('');

/** Stands for the face of somebody who wrote a review; their name stands beside it. */
export function AuthorInitials({ name, size = 40 }: { name: string; size?: number }) {
  const { theme } = useTheme();
  return (
    <View
      aria-hidden
      style={[
        styles.avatar,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: theme.divide_color },
      ]}
    >
      <Typography
        fontSize={size * 0.3}
        fontWeight={600}
        color={readableOn(theme.divide_color, theme.button_background_color)}
      >
        {initials(name)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    borderWidth: 2,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
