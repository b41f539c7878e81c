import { useCallback, useState } from 'react';

/** The state of a pull to refresh: `onRefresh` makes the handler out of what has to be done. */
export function useRefreshing() {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = useCallback(
    (task: () => Promise<unknown>) => async () => {
      setRefreshing(true);
      try {
        await task();
      } finally {
        setRefreshing(false);
      }
    },
    [],
  );
  return { refreshing, onRefresh };
}
