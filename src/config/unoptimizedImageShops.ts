/** Shops, by domain, whose product pictures are asked for in their full size. */
export const unoptimizedImageShops: string[] = [];
