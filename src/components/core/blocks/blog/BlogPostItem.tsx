import { StyleSheet } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { navigate } from '@/routing/navigate';
import type { ShownBlogPost } from '@/services/blog/types';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

interface BlogPostItemProps extends Pick<ElementProps, 'settings'> {
  blogPost: ShownBlogPost;
}

/** An article's title; a press opens the article. */
export function BlogPostItem({ blogPost, settings = {} }: BlogPostItemProps) {
  const { theme } = useTheme();
  const { title } = blogPost;
  const color = readableOn(settings.background_color, theme.text);
  return (
    <TouchableOpacity
      disabled={!title}
      onPress={() => navigate('BlogPostDetailScreen', { blogPost })}
      style={[
        styles.row,
        {
          backgroundColor: settings.background_color || theme.divide_color,
          borderRadius: Number(settings.border_radius) || 0,
        },
      ]}
    >
      <Typography
        color={color}
        numberOfLines={2}
        fontSize={Number(settings.heading_font_size) || 14}
        fontWeight={settings.heading_font_weight || '600'}
        style={styles.title}
      >
        {title}
      </Typography>
      <Icon name="arrow-right" size={20} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, minHeight: 48 },
  title: { flex: 1, minWidth: 0 },
});
