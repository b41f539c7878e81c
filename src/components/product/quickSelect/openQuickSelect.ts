import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { markPlace } from '@/routing/markPlace';
import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';
import type { Product } from '@/services/products/types';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { openProduct } from '../ProductItem/openProduct';
import { tellLeftTooEarly } from '../purchase/tellLeftTooEarly';
import type { QuickSelectProps } from './QuickSelectProduct';

/** Search apps, and what was saved long ago, tell half of a product: the shop knows the rest, and today's price. */
async function findWhole(product: Product) {
  if (product.media) return product;
  const query = productsQueryService.getProductDetail(addShopifyPrefix(product.id));
  const answer = await queryClient.fetchQuery(query).catch(() => undefined);
  return answer?.data.data.product;
}

interface QuickSelectWish extends QuickSelectProps {
  /** Where the product stands. */
  from?: string;
  /** Since the press that asks for the sheet. */
  isStillHere?: () => boolean;
}

/** Opens the sheet in which people choose what they want of a product. */
export async function openQuickSelect({
  product,
  onAddProduct,
  from,
  isStillHere = markPlace(),
}: QuickSelectWish) {
  const whole = await findWhole(product);
  if (!isStillHere()) return tellLeftTooEarly(product);
  if (!whole) return openProduct(product, from); // there people can try again
  void NiceModal.show(MODAL_IDS.QuickSelectProductSheet, { product: whole, onAddProduct });
}
