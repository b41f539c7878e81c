import { CONTEXT, IN_CONTEXT } from '@/services/products/productFragments';

export const predictiveSearchDocument = `
query predictiveSearch(
  $query: String!, $limit: Int, $unavailableProducts: SearchUnavailableProductsType, ${CONTEXT}
) ${IN_CONTEXT} {
  predictiveSearch(
    query: $query, limit: $limit, limitScope: EACH, types: [PRODUCT, QUERY],
    unavailableProducts: $unavailableProducts
  ) {
    queries { text }
    products { ...Product }
  }
}`;
