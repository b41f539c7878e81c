import { queryOptions } from '@tanstack/react-query';
import { readGraphQL } from '@/services/clients/answer';
import * as api from './blogApi';
import type { BlogPostHandles } from './types';

const blogPostQueryKeys = {
  base: () => ['blogPost'] as const,
  getBlogsPosts: (ids: string[]) => ['blogPost', { ...ids }] as const,
  getBlogPostDetail: (id: string) => ['blogPost', { id }] as const,
  getBlogPostDetailByHandle: (params: BlogPostHandles) => ['blogPost', { ...params }] as const,
};

export const blogPostQueryService = {
  getBlogPosts: (ids: string[]) =>
    queryOptions({
      queryKey: blogPostQueryKeys.getBlogsPosts(ids),
      queryFn: () => readGraphQL(api.getBlogPosts(ids)),
    }),
  getBlogPostDetail: (id: string) =>
    queryOptions({
      queryKey: blogPostQueryKeys.getBlogPostDetail(id),
      queryFn: () => readGraphQL(api.getBlogPostDetail(id)),
    }),
  getBlogPostByHandle: (params: BlogPostHandles) =>
    queryOptions({
      queryKey: blogPostQueryKeys.getBlogPostDetailByHandle(params),
      queryFn: () => readGraphQL(api.getBlogPostByHandle(params)),
    }),
};
