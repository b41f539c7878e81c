import { deviceLocale } from '@/platform/deviceLocale';
import type { CartLine } from '@/services/cart/types';
import type { Customer } from '@/stores/appStore';
import { addShopifyPrefix } from '@/utils/shopifyId';

interface KelvoParams {
  shopifyDomain?: string | null;
  cartLines: CartLine[];
  customer: Customer;
}

const describeLine = ({ id, attributes, quantity, merchandise }: CartLine) => {
  const { collections, handle, productType, title, vendor, ...product } = merchandise.product;
  return {
    id: addShopifyPrefix(id, { type: 'cartLine' }),
    properties: attributes,
    price: merchandise.price.amount,
    product_title: title,
    quantity,
    handle,
    product_id: addShopifyPrefix(product.id),
    variant_id: addShopifyPrefix(merchandise.id, { type: 'variant' }),
    vendor,
    product_type: productType,
    collections: collections.nodes.map((collection) => ({
      id: addShopifyPrefix(collection.id, { type: 'collection' }),
      title: collection.title,
    })),
  };
};

/** A cart and its owner as the gift app wants to know them. */
export const kelvoFormatUpsertParams = ({ shopifyDomain, cartLines, customer }: KelvoParams) => {
  const { region, language } = deviceLocale();
  return {
    other: { countryCode: region, languageCode: language, isMobileApp: true },
    shop: shopifyDomain ?? '',
    cart: cartLines.map(describeLine),
    customer: customer.id ? { tags: customer.tags, email: customer.email } : {},
  };
};
export type KelvoGiftsBody = ReturnType<typeof kelvoFormatUpsertParams>;
