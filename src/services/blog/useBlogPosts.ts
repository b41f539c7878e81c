import { useQuery } from '@tanstack/react-query';
import { blogPostQueryService } from './blogPostQueryService';
import type { BlogPost } from './types';

const isArticle = (node: Partial<BlogPost> | null): node is BlogPost => Boolean(node?.id);

/** The articles with these global ids, without those that the shop no longer has. */
export function useBlogPosts(ids: string[]) {
  const list = useQuery({
    ...blogPostQueryService.getBlogPosts(ids),
    enabled: ids.length > 0,
    select: ({ data }) => data.data.nodes.filter(isArticle),
  });
  const blogPosts = ids.length > 0 ? list.data : [];
  return {
    blogPosts: blogPosts ?? [],
    isLoading: list.isLoading,
    isEmpty: blogPosts?.length === 0,
    hasFailed: list.isError && !list.data,
    readAgain: () => void list.refetch(),
  };
}
