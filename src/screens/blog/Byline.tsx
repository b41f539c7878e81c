import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTheme } from '@/theme/theme';

interface BylineProps {
  publishedAt?: string;
  author?: string;
}

/** When an article appeared and who wrote it. */
export function Byline({ publishedAt, author }: BylineProps) {
  const { theme } = useTheme();
  const date = dayLocalize(publishedAt, 'MMM DD YYYY');
  if (!date && !author) return null;
  return (
    <HStack
      gap={8}
      style={[
        styles.strip,
        { backgroundColor: theme.divide_color, borderRadius: theme.border_radius },
      ]}
    >
      {date ? (
        <Typography fontSize={12} fontWeight={500}>
          {date}
        </Typography>
      ) : null}
      {date && author ? <View style={styles.dot} /> : null}
      <Typography fontSize={12} fontWeight={500} style={styles.author}>
        {author}
      </Typography>
    </HStack>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 12, paddingVertical: 8 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: '#808089' },
  author: { flexShrink: 1 },
});
