import { CONTEXT, IN_CONTEXT } from '@/services/products/productFragments';

const ArticleFragment = `
fragment ArticleFragment on Article {
  id handle title content contentHtml
  blog { handle }
  image { id url width height }
  authorV2 { name }
  publishedAt
}`;

export const GET_ARTICLES_LIST = `
query getArticlesList($ids: [ID!]!, ${CONTEXT}) ${IN_CONTEXT} {
  nodes(ids: $ids) { ... on Article { ...ArticleFragment } }
}${ArticleFragment}`;

export const GET_ARTICLE_BY_ID = `
query getArticleById($id: ID!, ${CONTEXT}) ${IN_CONTEXT} {
  article(id: $id) { ...ArticleFragment }
}${ArticleFragment}`;

export const GET_ARTICLE_BY_HANDLE = `
query getArticleByHandle($blog: String!, $article: String!, ${CONTEXT}) ${IN_CONTEXT} {
  blog(handle: $blog) { articleByHandle(handle: $article) { ...ArticleFragment } }
}${ArticleFragment}`;
