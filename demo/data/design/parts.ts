import type { Text } from '../../graphql/context';
import { hosts } from '../../hosts';
import { bareId } from '../../storefront/globalId';
import { articles } from '../articles';
import { shelves } from '../collections';
import { range } from '../products';

export type Settings = Record<string, unknown>;

export interface Element {
  settings?: Settings;
  elements?: Record<string, Element>;
}

export interface Block {
  /** What kind it is; screens pick some of their blocks by it. */
  type: string;
  /** "products" marks a block that lists a collection's products. */
  category?: string;
  visibility?: boolean;
  settings?: Settings;
  elements: Record<string, Element>;
  schedule?: Settings;
}

/** One of the app's twelve kinds of screen. */
export interface Screen {
  id: number;
  type: string;
  name: Text;
  icon?: string;
  default?: boolean;
  settings?: Settings;
  blocks: Block[];
}

/** Visible blocks with the numbers that tell them apart. */
export const published = ({ blocks, ...screen }: Screen) => ({
  settings: {},
  default: true,
  ...screen,
  blocks: blocks.map((block, index) => ({
    id: screen.id * 100 + index + 1,
    visibility: true,
    ...block,
  })),
});

export const picture = (name: string) => `https://${hosts.cdn}/${name}.webp?v=1`;
export const icon = (name: string) => `https://${hosts.icons}/images/nav_icons_svg/${name}.svg`;

const idOf = (kind: string, list: { id: number; handle: string }[], handle: string) => {
  const found = list.find((each) => each.handle === handle);
  if (!found) throw new Error(`No ${kind} ${handle}`);
  return bareId(kind, found.id);
};
export const collection = (handle: string) => idOf('Collection', shelves, handle);
export const product = (handle: string) => idOf('Product', range, handle);
export const article = (handle: string) => idOf('Article', articles, handle);

/** Links, as the merchant's link picker writes them. */
export const toCollection = (handle: string) => `collection_id=${collection(handle)}`;
export const toProduct = (handle: string) => `product_id=${product(handle)}`;
export const toScreen = (screen: string | number) => `screen=${screen}`;
export const toPage = (path: string) => `external_url=https://${hosts.shop}${path}`;

interface Heading {
  title: Text;
  below?: Text;
  above?: Text;
  /** The heading's own look, over that of the branding. */
  look?: Settings;
}

export const heading = ({ title, below, above, look }: Heading): Element => ({
  elements: {
    title: { settings: { value: title, ...look } },
    ...((above ?? below) && {
      sub_title: { settings: above ? { value: above, position: 'upper_title' } : { value: below } },
    }),
  },
});

export const text = (value: Text, settings: Settings = {}): Element => ({
  settings: { value, type: 'secondary', font_size: 16, ...settings },
});

export const image = (name: string, settings: Settings = {}): Element => ({
  settings: { image_url: picture(name), image_adjustment: 'cover', ...settings },
});
