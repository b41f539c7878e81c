import { CONTEXT, IN_CONTEXT, queryCollection } from '@/services/products/productFragments';

export const getCollectionsDocument = () => `
query getCollections(
  $first: Int, $reverse: Boolean, $after: String, $query: String, $sortKey: CollectionSortKeys,
  ${CONTEXT}
) ${IN_CONTEXT} {
  collections(first: $first, reverse: $reverse, after: $after, query: $query, sortKey: $sortKey) {
    nodes { ${queryCollection()} }
    pageInfo { hasNextPage endCursor }
  }
}`;

export const getCollectionByIdsDocument = () => `
query fetchSpecificCollections($ids: [ID!]!, ${CONTEXT}) ${IN_CONTEXT} {
  nodes(ids: $ids) { ... on Collection { ${queryCollection()} } }
}`;
