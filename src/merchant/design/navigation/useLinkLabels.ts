import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useTranslation } from '@/i18n/translator';
import { parseLink } from '@/routing/designLinks';
import { collectionsQueryService } from '@/services/collections/collectionsQueryService';
import { productsQueryService } from '@/services/products/productsQueryService';
import type { SideMenuItem } from '@/stores/navigation';
import { isNumber } from '@/utils/isNumber';
import { recordsOf } from '@/utils/records';
import { addShopifyPrefix, compareShopifyId } from '@/utils/shopifyId';
import { pageTitle } from '../links/linkKinds';
import { useAdminScreens } from '../links/useAdminScreens';

const linkOf = ({ redirect_to }: SideMenuItem) => {
  const { redirectPage: kind, redirectId } = parseLink(redirect_to) ?? {};
  return { kind, value: String(redirectId ?? '') };
};

/**
 * Menus made elsewhere may name a handle, for which the shop's API can't be asked by id. Sorted, so that a menu
 * in a new order asks for nothing new.
 */
const idsOf = (kind: 'collection' | 'product', entries: SideMenuItem[]) =>
  entries
    .map(linkOf)
    .filter((link) => link.kind === `${kind}_id` && isNumber(link.value))
    .map(({ value }) => addShopifyPrefix(value, { type: kind }))
    .sort();

const titleOf = (nodes: unknown, id: string) =>
  recordsOf<{ id: string; title?: string }>(nodes).find((node) => compareShopifyId(node.id, id))
    ?.title;

/** Says in words where each entry of a side menu leads; nothing where its collection is gone. */
export function useLinkLabels(entries: SideMenuItem[]) {
  const { t } = useTranslation();
  const { homeScreens = [] } = useAdminScreens();
  const collectionIds = idsOf('collection', entries);
  const productIds = idsOf('product', entries);
  const collections = useQuery({
    ...collectionsQueryService.getCollectionByIds({ ids: collectionIds }),
    enabled: collectionIds.length > 0,
    placeholderData: keepPreviousData,
  });
  const products = useQuery({
    ...productsQueryService.getProductByIds({ ids: productIds }),
    enabled: productIds.length > 0,
    placeholderData: keepPreviousData,
  }).data?.data.data.nodes;

  const screenName = (value: string) =>
    homeScreens.find(({ id }) => String(id) === value)?.name || t(pageTitle(value) ?? value);

  return (entry: SideMenuItem): string | undefined => {
    const { kind, value } = linkOf(entry);
    if (kind === 'screen') return screenName(value);
    if (kind === 'product_id') return titleOf(products, value) ?? '';
    if (kind !== 'collection_id') return value;
    const title = titleOf(collections.data?.data.data.nodes, value);
    const isKnown = collections.isSuccess && !collections.isPlaceholderData && isNumber(value);
    return title ?? (value && !isKnown ? value : undefined);
  };
}
