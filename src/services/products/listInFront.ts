import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import type { AnyQuery } from '@/services/clients/WatchedQueryCache';

/** For the query of a list of many pages: by it `isListInFront` knows which screen shows it. */
export const useListMeta = () => ({ isInFront: use(NavigationContext)?.isFocused });

type ListMeta = Partial<ReturnType<typeof useListMeta>>;

/** Whether the screen in front shows that list. */
export const isListInFront = ({ observers }: AnyQuery) =>
  observers.some(({ options }) => (options.meta as ListMeta | undefined)?.isInFront?.());
