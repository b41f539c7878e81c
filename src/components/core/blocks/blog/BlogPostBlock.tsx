import { useMemo } from 'react';
import { View } from 'react-native';
import { useHiding } from '@/components/core/blocks/shared/useHiding';
import type { ElementProps } from '@/components/core/engine/registry';
import { useBlogPosts } from '@/services/blog/useBlogPosts';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { BlogPostAdvanced } from './BlogPostAdvanced';
import { BlogPostItem } from './BlogPostItem';

/** Articles that the merchant picked: their titles below each other, or with their pictures. */
export default function BlogPostBlock({ settings = {}, elements }: ElementProps) {
  const { article_ids } = settings;
  const ids = useMemo(
    () =>
      (Array.isArray(article_ids) ? article_ids : [])
        .filter(Boolean)
        .map((id) => addShopifyPrefix(id, { type: 'article' })),
    [article_ids],
  );
  const { blogPosts, isLoading, ...answer } = useBlogPosts(ids);
  useHiding(answer);

  // what is still to come keeps its place
  const shown = isLoading ? ids.map((id) => ({ id })) : blogPosts;
  if (settings.display_type === 'advanced')
    return (
      <BlogPostAdvanced
        blogPosts={shown}
        isLoading={isLoading}
        settings={settings}
        elements={elements}
      />
    );
  return (
    <View style={{ gap: Number(settings.gap) || 0 }}>
      {shown.map((blogPost) => (
        <BlogPostItem key={blogPost.id} blogPost={blogPost} settings={settings} />
      ))}
    </View>
  );
}
