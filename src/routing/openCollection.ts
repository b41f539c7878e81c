import { navigate, push } from './navigate';
import { rootStack } from './navigationRef';
import type { ParamsOf } from './routeParams';

/**
 * Opens a collection from a row of them, above the page that shows the row. A list gives it its own place: people look
 * through such a row, and each collection would lie on their way back.
 */
export function openCollection(params: ParamsOf<'ProductsScreen'>) {
  const root = rootStack();
  const isOnList = root?.routes[root.index]?.name === 'ProductsScreen';
  (isOnList ? navigate : push)('ProductsScreen', params);
}
