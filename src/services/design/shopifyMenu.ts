import { keepPreviousData, queryOptions } from '@tanstack/react-query';
import { getLanguageActive } from '@/i18n/languageActive';
import { readGraphQL } from '@/services/clients/answer';
import { defaultHttpClient } from '@/services/clients/axiosConfig';
import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import { appDesignQueryKeys } from './appDesignQueryService';
import { GET_MENU } from './menuDocuments';

/** An entry of a menu of the shop's website. */
export interface ShopifyMenuItem {
  id?: string;
  title?: string;
  url?: string;
  /** The global id of the product, collection, page or article that it leads to. */
  resourceId?: string | null;
  /** Only menu documents have pictures. */
  imageUrl?: string;
  items?: ShopifyMenuItem[];
}

interface MenuSource {
  handle: string;
  /** The address of a document with the menu; it goes before the shop's own menu. */
  url?: string;
}

type MenuBody = { data?: { menu?: { items?: unknown } | null } } | unknown[];

const getShopifyMenuAPI = ({ handle, url }: MenuSource): Promise<{ data: MenuBody }> =>
  url
    ? defaultHttpClient.get(url, { headers: { 'Cache-Control': 'no-cache' } })
    : readGraphQL(storefrontApiClient({ query: GET_MENU, variables: { handle } }));

/** The shop's answer and a document may hold the menu; a document may also be the bare list. */
function itemsOf({ data: body }: { data: MenuBody }) {
  const items = Array.isArray(body) ? body : body?.data?.menu?.items;
  return Array.isArray(items) ? (items as ShopifyMenuItem[]) : [];
}

/** A menu of the shop's website in the shopper's language. */
export const getShopifySideMenu = (source: MenuSource) =>
  queryOptions({
    queryKey: [
      ...appDesignQueryKeys.getNavigation(),
      'shopifySideMenu',
      { ...source, language: getLanguageActive() },
    ],
    queryFn: () => getShopifyMenuAPI(source),
    select: itemsOf,
    // A new language must not take away the menu's screens while its words are on the way.
    placeholderData: keepPreviousData,
  });
