import type { Money, Product, ProductVariant } from './types';

const amountOf = (money?: Money | null) => Number(money?.amount) || 0;

/** In whole thousandths, which the smallest coin of every currency is: computers can't write most fractions. */
const inThousandths = (money?: Money | null) => Math.round(amountOf(money) * 1000);

/** The whole percent that a price lies below its earlier one; 0 when it doesn't. */
function discountOf(price?: Money | null, comparePrice?: Money | null) {
  const before = inThousandths(comparePrice);
  const now = inThousandths(price);
  return before > now ? Math.round(((before - now) * 100) / before) : 0;
}

/** Of equal prices the one without an earlier price counts, then the first. */
const cheaper = (best: ProductVariant | undefined, next: ProductVariant) => {
  const difference =
    amountOf(next.price) - amountOf(best?.price) ||
    amountOf(next.compareAtPrice) - amountOf(best?.compareAtPrice);
  return !best || difference < 0 ? next : best;
};

export const hasPrice = ({ price }: ProductVariant) => amountOf(price) > 0;

interface PriceSettings {
  /** In place of the cheapest variant. */
  variant?: ProductVariant;
  /** The merchant hides variants that cost nothing. */
  hidesFree?: boolean;
}

/** The price that stands for a product: that of the chosen variant, else the lowest. */
export function productPrices(
  product?: Product | null,
  { variant, hidesFree }: PriceSettings = {},
) {
  const variants = product?.variants?.nodes ?? [];
  const priced = hidesFree ? variants.filter(hasPrice) : variants;
  const variantMinPrice = priced.reduce(cheaper, undefined) ?? variants[0];
  const { price: minPrice, compareAtPrice: minComparePrice } = variant ?? variantMinPrice ?? {};
  return {
    variantMinPrice,
    minPrice,
    minComparePrice: minComparePrice ?? undefined,
    discountPercentage: discountOf(minPrice, minComparePrice),
  };
}

export type ProductPrices = ReturnType<typeof productPrices>;
