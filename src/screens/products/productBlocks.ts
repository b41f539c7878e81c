import type { ProductPicture } from '@/services/products/types';
import type { DesignBlock } from '@/stores/appDesign';

/** For designs without a product list of their own. */
export const builtIn: DesignBlock[] = [
  {
    id: 'products',
    type: 'product_search_result',
    visibility: true,
    settings: { padding_horizontal: 16 },
    elements: { product_search_result: {} },
  },
];

const BANNER = 'collection_banner_image';

/** The collection's picture in the place that the design has for it. */
function withPicture(block: DesignBlock, picture?: ProductPicture | null): DesignBlock {
  const image = block.elements?.image;
  if (!image?.settings) return block;
  const { width, height } = picture ?? {};
  const isShapedByPicture = image.settings.ratio_type === 'collection' && width && height;
  const settings = {
    ...image.settings,
    image_url: picture?.url,
    loading: !picture,
    ratio: isShapedByPicture ? width / height : image.settings.ratio,
  };
  return { ...block, elements: { ...block.elements, image: { ...image, settings } } };
}

interface Banner {
  picture?: ProductPicture | null;
  /** A picture may still come. */
  isLoading: boolean;
}

/** The blocks of a list. Only a collection with a picture has a banner. */
export const withBanner = (blocks: DesignBlock[], { picture, isLoading }: Banner) =>
  blocks.flatMap((block) => {
    if (block.type !== BANNER) return [block];
    return picture || isLoading ? [withPicture(block, picture)] : [];
  });
