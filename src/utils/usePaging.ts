import { useCallback, useEffect, useEffectEvent, useState } from 'react';

/** A list that is read page by page, as the query cache describes it. */
export interface Pages {
  hasNextPage: boolean;
  /** The next page is on its way, or those that were there are read anew. */
  isFetching: boolean;
  /** The last read has failed. */
  isError: boolean;
  /** It was that of the next page. */
  isFetchNextPageError: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => unknown;
  refetch: () => unknown;
}

export interface Paging {
  /** For the list: its end is in view, or nearly. */
  onEndReached: () => void;
  /** More is on its way. */
  isComing: boolean;
  /** There when the last read failed: reads what is missing. */
  retry?: () => void;
}

/**
 * Reads a list on while its end is in view. `shown` is how many rows it has. A list tells only once that its end
 * was reached, so that holds until there are more rows: while the list is being read anew, and over pages that
 * have nothing to show. After a failure nothing is read until somebody tries again.
 */
export function usePaging(pages: Pages, shown: number): Paging {
  const { hasNextPage, isFetching, isError } = pages;
  /** How many rows there were when the end was reached. A list without any has its end in view. */
  const [end, setEnd] = useState(0);
  const isAtEnd = shown === end;
  if (end > 0 && (!isAtEnd || (!hasNextPage && !isFetching))) setEnd(0);

  const isDue = isAtEnd && hasNextPage && !isFetching && !isError;
  const readNext = () => void pages.fetchNextPage({ cancelRefetch: false });
  const readOn = useEffectEvent(readNext);
  useEffect(() => {
    if (isDue) readOn();
  }, [isDue]);

  return {
    onEndReached: useCallback(() => setEnd(shown), [shown]),
    isComing: isError ? isFetching : isAtEnd && hasNextPage,
    retry: isError
      ? () => void (pages.isFetchNextPageError ? readNext() : pages.refetch())
      : undefined,
  };
}
