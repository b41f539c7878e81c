import { navigate, push } from './navigate';
import { rootStack } from './navigationRef';
import type { ParamsOf } from './routeParams';

/**
 * Opens one of a row of collections or searches, above the page that shows the row. A list gives it its own place:
 * people look through such a row, and each of them would lie on their way back.
 */
export function openList(params: ParamsOf<'ProductsScreen'>) {
  const root = rootStack();
  const isOnList = root?.routes[root.index]?.name === 'ProductsScreen';
  (isOnList ? navigate : push)('ProductsScreen', params);
}
