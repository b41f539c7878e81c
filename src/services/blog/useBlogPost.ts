import { useQuery } from '@tanstack/react-query';
import { blogPostQueryService } from './blogPostQueryService';
import type { ShownBlogPost } from './types';

export interface BlogPostParams {
  /** The whole record, when whoever opens the article holds it: then there is nothing to load. */
  blogPost?: ShownBlogPost;
  /** The article's global id or, beside a `blogHandle`, its handle. */
  id?: string;
  blogHandle?: string;
}

/** One article, from wherever it can be had. */
export function useBlogPost({ blogPost, id = '', blogHandle = '' }: BlogPostParams) {
  const isWanted = !blogPost && id !== '';
  const byId = useQuery({
    ...blogPostQueryService.getBlogPostDetail(id),
    enabled: isWanted && !blogHandle,
    select: ({ data }) => data.data.article,
  });
  const byHandle = useQuery({
    ...blogPostQueryService.getBlogPostByHandle({ articleHandle: id, blogHandle }),
    enabled: isWanted && Boolean(blogHandle),
    select: ({ data }) => data.data.blog?.articleByHandle,
  });
  const asked = blogHandle ? byHandle : byId;
  return {
    /** Absent when the shop has no such article. */
    blogPost: blogPost ?? asked.data ?? undefined,
    isLoading: asked.isLoading,
    hasFailed: asked.isError,
    readAgain: () => void asked.refetch(),
  };
}
