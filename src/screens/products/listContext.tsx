import { createContext, use, type Context, type ReactNode } from 'react';
import { useProducts } from '@/services/search/useProducts';
import type { Product } from '@/services/products/types';
import { useSame } from '@/utils/useSame';
import type { Paging } from '@/utils/usePaging';

type All = ReturnType<typeof useProducts>;
type List = Omit<All, 'products' | 'paging' | 'isFetching' | 'hasNextPage'> & { isEmpty: boolean };
type Pages = Paging & { products?: Product[] };

const ListContext = createContext<List | undefined>(undefined);
const PagesContext = createContext<Pages | undefined>(undefined);

/** Asks for the screen's products, once for all its pieces. */
export function ListProvider({ children }: { children: ReactNode }) {
  const { products, paging, isFetching: _is, hasNextPage: _has, ...list } = useProducts();
  return (
    <ListContext value={useSame({ ...list, isEmpty: products?.length === 0 })}>
      <PagesContext value={useSame({ ...paging, products })}>{children}</PagesContext>
    </ListContext>
  );
}

function useContextOf<Value>(context: Context<Value | undefined>): Value {
  const value = use(context);
  if (!value) throw new Error('No ListProvider around');
  return value;
}

/** What is known of the whole list. A further page changes none of it, so the bars above the list rest. */
export const useList = () => useContextOf(ListContext);
/** The products themselves and what brings the next ones. */
export const useListPages = () => useContextOf(PagesContext);
