import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import { productsQueryService } from '@/services/products/productsQueryService';
import { toast } from '@/stores/toast';

/**
 * The product that the page was opened for: the record that came along, else the one that the shop has.
 * A product that the shop doesn't have closes the page.
 */
export function useRouteProduct() {
  const { productId = '', product } = useParams('ProductDetailScreen');
  const { data, isFetching, refetch } = useQuery({
    ...productsQueryService.getProductDetail(String(productId)),
    enabled: !product && Boolean(productId),
  });
  const loaded = data?.data.data.product;
  const isGone = !product && loaded === null;

  // A page below another one must not close that one: it waits until it is in front.
  const mustClose = useIsFocused() && isGone;
  const { t } = useTranslation();
  const close = useEffectEvent(() => {
    toast.show({ message: t('product:toast_product_not_available'), variant: 'danger' });
    goBack();
  });
  useEffect(() => {
    if (mustClose) close();
  }, [mustClose]);

  return { product: product ?? loaded ?? undefined, isGone, isLoading: isFetching, retry: refetch };
}
