import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import { askByHandle } from '@/services/products/askByHandle';
import * as documents from './blogDocuments';
import type { BlogPost, BlogPostHandles } from './types';

/** One entry for each id, in their order; empty where the shop has no such article. */
export const getBlogPosts = (ids: string[]) =>
  storefrontApiClient<{ nodes: (Partial<BlogPost> | null)[] }>({
    query: documents.GET_ARTICLES_LIST,
    variables: { ids },
  });

export const getBlogPostDetail = (id: string) =>
  storefrontApiClient<{ article: BlogPost | null }>({
    query: documents.GET_ARTICLE_BY_ID,
    variables: { id },
  });

/** The article's handle may be an old one. */
export const getBlogPostByHandle = ({ blogHandle, articleHandle }: BlogPostHandles) =>
  askByHandle(
    `blogs/${blogHandle}`,
    articleHandle,
    (article) =>
      storefrontApiClient<{ blog: { articleByHandle: BlogPost | null } | null }>({
        query: documents.GET_ARTICLE_BY_HANDLE,
        variables: { blog: blogHandle, article },
      }),
    ({ data }) => data?.data?.blog?.articleByHandle === null && !data.errors,
  );
