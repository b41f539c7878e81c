import { CONTEXT, IN_CONTEXT } from '@/services/products/productFragments';

const fields = 'id title url resourceId';

export const GET_MENU = `
query getMenu($handle: String!, ${CONTEXT}) ${IN_CONTEXT} {
  menu(handle: $handle) {
    handle id title
    items { ${fields} items { ${fields} items { ${fields} } } }
  }
}`;
