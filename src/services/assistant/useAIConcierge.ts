import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { usePaging } from '@/utils/usePaging';
import { createConversation } from './conversation';
import { findConversation } from './endConversation';

/** The conversation with the shop's assistant, for as long as the screen that asks is open. */
export function useAIConcierge() {
  const [{ store, open, close, fetchNextPage, readAgain, ...actions }] = useState(() =>
    createConversation(findConversation),
  );
  const state = useStore(store);
  useEffect(() => {
    void open();
    return close;
  }, [open, close]);
  const { messages, next, history, isFetchingNextPage } = state;
  /** Towards the first message. */
  const paging = usePaging(
    {
      hasNextPage: next !== '',
      isFetching: isFetchingNextPage || history === 'pending',
      isError: history === 'failed',
      isFetchNextPageError: false,
      fetchNextPage,
      refetch: readAgain,
    },
    messages.length,
  );
  return { ...state, ...actions, paging };
}
