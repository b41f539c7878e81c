import type { Route } from '@react-navigation/native';
import { findTab } from '@/routing/designLinks';
import { getHomeScreenDefault } from '@/routing/homeScreen';
import { lookUpScreen } from '@/routing/linkRoutes';
import type { DrawerMenuItem } from './menuItems';

type Params = Record<string, unknown>;

/** What makes two screens of one route different pages to a shopper. */
const TELLING = ['collectionId', 'campaignId', 'searchText', 'productId', 'url', 'id', 'orderId'];

const isSame = (a: Params = {}, b: Params = {}) =>
  TELLING.every((name) => String(a[name] ?? '') === String(b[name] ?? ''));

/** Whether the entry leads to the page in front. Entries that open further entries lead to none. */
export function isCurrent(
  { items, redirectPage, resourceId, params }: DrawerMenuItem,
  front: Route<string> | undefined,
) {
  const target = { redirectPage, redirectId: resourceId, params };
  const route = items.length === 0 ? lookUpScreen(target) : undefined;
  if (!route || !front) return false;
  const tab = findTab(target)?.screen ?? route.screen;
  const inner = (route.options ?? {}) as { screen?: string; params?: Params };
  const isInner = tab === route.screen && inner.screen;
  const name = isInner ? inner.screen : tab;
  const shown = front.name === 'HomeScreen' ? getHomeScreenDefault() : front.name;
  return (
    (name === 'HomeScreen' ? getHomeScreenDefault() : name) === shown &&
    isSame(isInner ? inner.params : (route.options as Params), front.params as Params)
  );
}
