import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';

/** The first product of which a variant carries that barcode, if the shop has one. */
export async function findByBarcode(code: string) {
  const { data } = await queryClient.fetchQuery(productsQueryService.searchProductBarcode(code));
  return data.data.predictiveSearch?.products?.[0];
}
