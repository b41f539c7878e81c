import { useCallback } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import { BlogPostAdvancedItem } from '@/components/core/blocks/blog/BlogPostAdvancedItem';
import { AnimatedFlatListScreen } from '@/components/core/engine/AnimatedFlatListScreen';
import { Element } from '@/components/core/engine/Element';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { useParams } from '@/routing/useParams';
import type { ShownBlogPost } from '@/services/blog/types';

/** All articles of a block that shows a part of them elsewhere. */
export function BlogPostViewAllScreen() {
  const { block, blogPosts = [], title } = useParams('BlogPostViewAllScreen');
  const elements = block?.elements?.[Element.BlogPost]?.elements;
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ShownBlogPost>) => (
      <BlogPostAdvancedItem item={item} elements={elements} />
    ),
    [elements],
  );
  return (
    <AnimatedFlatListScreen
      title={title}
      data={blogPosts}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      ItemSeparatorComponent={Gap}
      headerStyle={styles.title}
      contentContainerStyle={{ padding: 16, paddingBottom: 16 + useBottomInset() }}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  title: { paddingTop: 0 },
  gap: { height: 40 },
});
