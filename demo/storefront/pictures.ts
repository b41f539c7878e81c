import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Goods } from '../data/goods';
import { demoAddress } from '../http';
import type { Context, Text } from '../graphql/context';
import { hosts } from '../hosts';

export interface Picture {
  __typename: 'Image';
  id: string;
  /** Below "demo/pictures". */
  file: string;
  altText: Text;
  width: number;
  height: number;
}

export const folder = join(__dirname, '..', 'pictures');

export const picture = (file: string, altText: Text, width = 800, height = 800): Picture => ({
  __typename: 'Image',
  id: `gid://shopify/ProductImage/${file.replace(/\W+/g, '-')}`,
  file,
  altText,
  width,
  height,
});

/** One front view for each colour, in their order, then the other views. */
export const picturesOf = ({ handle, colours, title }: Goods) => {
  const fronts = colours?.map((colour) => `${handle}-${colour}`) ?? [handle];
  return [...fronts, `${handle}-scene`, `${handle}-detail`]
    .map((name) => `products/${name}.webp`)
    .filter((file) => existsSync(join(folder, file)))
    .map((file) => picture(file, title));
};

/** The wide picture of a collection. */
export const shelfPicture = (handle: string, title: Text) => {
  const file = `collections/${handle}.webp`;
  return existsSync(join(folder, file)) ? picture(file, title, 1200, 600) : undefined;
};

/** The app adds "&width=…" to the addresses of pictures, so each has a question mark already. */
export const cdnAddress = (file: string, { here }: Pick<Context, 'here'>) =>
  demoAddress(here, `https://${hosts.cdn}/${file}?v=1`);

export const imageFields = {
  Image: {
    url: (image: Picture, { transform }: any, context: Context) =>
      cdnAddress(image.file, context) + (transform?.maxWidth ? `&width=${transform.maxWidth}` : ''),
  },
};
