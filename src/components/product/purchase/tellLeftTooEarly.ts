import { translator } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import { toast } from '@/stores/toast';

/** Who leaves while the shop's apps are still asked what belongs to a product hears that it was not added. */
export const tellLeftTooEarly = (product?: Product) =>
  toast.show({
    message: translator.t('product:toast_left_too_early', { title: product?.title }),
    variant: 'warning',
  });
