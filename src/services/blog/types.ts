/** An article of one of the shop's blogs. */
export interface BlogPost {
  id: string;
  /** With that of its blog, the article's web address. */
  handle?: string;
  blog?: { handle: string };
  title: string;
  /** Its text without formatting. */
  content?: string;
  contentHtml?: string;
  image?: { id?: string; url: string; width?: number; height?: number } | null;
  authorV2?: { name: string } | null;
  publishedAt?: string;
}

/** While an article is loading, its id alone is known. */
export type ShownBlogPost = Pick<BlogPost, 'id'> & Partial<BlogPost>;

/** An article as its web address names it. */
export interface BlogPostHandles {
  blogHandle: string;
  articleHandle: string;
}
