import { deviceLocale } from '@/platform/deviceLocale';
import type { Product } from '@/services/products/types';
import type { Customer } from '@/stores/appStore';
import { addShopifyPrefix } from '@/utils/shopifyId';

interface ProductListParams {
  productList: Product[];
  customer: Customer;
  shopifyDomain?: string | null;
}

const describeProduct = ({ id, collections, variants, ...product }: Product) => ({
  id: id ? addShopifyPrefix(id) : '',
  handle: product.handle ?? '',
  product_type: product.productType ?? '',
  title: product.title ?? '',
  price_max: product.priceRange?.maxVariantPrice?.amount ?? 0,
  ...(collections?.nodes && {
    collections: collections.nodes.map((collection) => ({
      id: addShopifyPrefix(collection.id, { type: 'collection' }),
      title: collection.title ?? '',
    })),
  }),
  variants: (variants?.nodes ?? []).map((variant) => ({
    id: addShopifyPrefix(variant.id, { type: 'variant' }),
    title: variant.title ?? '',
  })),
  vendor: product.vendor ?? '',
});

/** Products as the gift app wants to know them. */
export const formatProductList = ({ productList, customer, shopifyDomain }: ProductListParams) => {
  const { region, language } = deviceLocale();
  const products = productList.map(describeProduct);
  return {
    products,
    productsQuantity: products,
    customer: customer.id ? { tags: customer.tags, email: customer.email } : {},
    other: { countryCode: region, languageCode: language, isMobileApp: true },
    shop: shopifyDomain ?? '',
  };
};
export type KelvoProductsBody = ReturnType<typeof formatProductList>;
