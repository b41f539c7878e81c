import { StyleSheet, View } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { Button } from '@/components/ui/Button';
import { GridList } from '@/components/ui/GridList';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import type { ShownBlogPost } from '@/services/blog/types';
import { BlogPostAdvancedItem } from './BlogPostAdvancedItem';

interface BlogPostAdvancedProps extends ElementProps {
  blogPosts: ShownBlogPost[];
  /** The articles are placeholders still. */
  isLoading: boolean;
}

/** A large first article, the next ones in columns, and a way to all of them. */
export function BlogPostAdvanced({
  blogPosts,
  isLoading,
  settings = {},
  elements,
}: BlogPostAdvancedProps) {
  const { t } = useTranslation();
  const { paddingHorizontalBlock, parentBlockSettings, parentBlockElements, blockData } =
    useBlockData();
  const color: string | undefined = parentBlockSettings.text_color || undefined;
  const { columns, gap } = elements?.blog_post_advanced?.settings ?? {};
  const count = Number(settings.display_number_items) || blogPosts.length;
  const [first, ...others] = blogPosts.slice(0, count);

  const openAll = () =>
    navigate('BlogPostViewAllScreen', {
      block: blockData,
      blogPosts,
      title: parentBlockElements.block_heading?.elements?.title?.settings?.value,
    });
  return (
    <View style={styles.column}>
      {first ? <BlogPostAdvancedItem item={first} elements={elements} textColor={color} /> : null}
      {others.length > 0 ? (
        <GridList
          scrollEnabled={false}
          data={others}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <BlogPostAdvancedItem item={item} elements={elements} textColor={color} />
          )}
          numColumns={Number(columns) || 2}
          gap={Number(gap ?? 12)}
          paddingContainer={paddingHorizontalBlock}
        />
      ) : null}
      {count < blogPosts.length ? (
        <Button
          title={t('product:button_view_all')}
          variant="secondary"
          disabled={isLoading}
          textColor={color}
          style={[styles.button, color ? { borderColor: color } : undefined]}
          onPress={openAll}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 }, button: { alignSelf: 'center' } });
