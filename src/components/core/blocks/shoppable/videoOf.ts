import type { Product } from '@/services/products/types';

/** The first video that the shop hosts for a product. Those elsewhere have players of their own. */
export function videoOf(product?: Product) {
  const film = product?.media?.nodes.find(({ mediaContentType }) => mediaContentType === 'VIDEO');
  const stream = film?.sources?.[0];
  if (!stream) return undefined;
  const { url, width = 0, height = 0 } = stream;
  return {
    url,
    ratio: width && height ? width / height : undefined,
    still: film.previewImage?.url,
  };
}
