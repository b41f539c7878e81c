import { useQueries } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import type { Product } from '@/services/products/types';
import { useAppStore } from '@/stores/appStore';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { recordsOf } from '@/utils/records';
import { formatProductList } from './formatProductList';
import { kelvoQueryService, type KelvoCustomizeResult } from './kelvoQueryService';
import { useHasGiftApp } from './useHasGiftApp';

type Entry = NonNullable<KelvoCustomizeResult['data']>[number];

/** So many products are asked about together; a longer list only asks about those that are new. */
const GROUP = 50;

/** Tells which of the products bring a gift, and gives the badge for their pictures. */
export function useKelvoCustomizeProducts({
  productDetailList = [],
}: { productDetailList?: Product[] } = {}) {
  const hasGiftApp = useHasGiftApp();
  const customer = useAppStore((state) => state.customer);
  const shopifyDomain = useShopPreviewStore(shopifyDomainSelector);
  const queries = useMemo(() => {
    if (!hasGiftApp || !shopifyDomain) return [];
    const count = Math.ceil(productDetailList.length / GROUP);
    return Array.from({ length: count }, (_, group) => {
      const productList = productDetailList.slice(group * GROUP, (group + 1) * GROUP);
      const body = formatProductList({ productList, customer, shopifyDomain });
      return kelvoQueryService.getKelvoCustomize(body);
    });
  }, [hasGiftApp, shopifyDomain, customer, productDetailList]);

  const customizeData = useQueries({ queries, combine: join });
  const ofProduct = useCallback(
    (productId?: string) => customizeData?.data.find(({ info }) => info?.id === productId),
    [customizeData],
  );
  return {
    customizeData,
    checkProductIsHasGift: ofProduct,
    checkVariantIsHasGift: ({ productId, variantId }: { productId?: string; variantId?: string }) =>
      customizeData?.data.find(
        ({ info }) =>
          info?.id === productId && recordsOf(info?.variants).some(({ id }) => id === variantId),
      ),
  };
}

type Answer = { data?: { data: { data: KelvoCustomizeResult | null } } };

function join(answers: Answer[]) {
  const results = answers.flatMap((answer) => answer.data?.data.data ?? []);
  if (results.length === 0) return undefined;
  return {
    data: results.flatMap(({ data }) => recordsOf<Entry & object>(data)),
    icon: results.find(({ icon }) => icon)?.icon,
  };
}
