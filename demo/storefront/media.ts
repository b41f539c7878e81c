import type { Fields } from '../graphql/engine';
import type { Product } from './catalogue';
import { cdnAddress, type Picture } from './pictures';

const still = (image: Picture) => ({
  __typename: 'MediaImage',
  id: image.id.replace('ProductImage', 'MediaImage'),
  mediaContentType: 'IMAGE',
  alt: image.altText,
  image,
  previewImage: image,
});

const film = ({ handle, pictures, title }: Product) => ({
  __typename: 'Video',
  id: `gid://shopify/Video/${handle}`,
  mediaContentType: 'VIDEO',
  alt: title,
  previewImage: pictures[0],
  file: `videos/${handle}.mp4`,
});

/** What the gallery of a product shows: its pictures, and its video when there is one. */
export const mediaOf = (product: Product) => [
  ...product.pictures.map(still),
  ...(product.goods.video ? [film(product)] : []),
];

export const mediaFields: Fields = {
  Video: {
    sources: ({ file }, _, context) => [
      {
        url: cdnAddress(file, context),
        mimeType: 'video/mp4',
        format: 'mp4',
        width: 480,
        height: 480,
      },
    ],
  },
};
