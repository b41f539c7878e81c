import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { queryClient } from '@/services/clients/queryClient';
import { aiConciergeQueryService } from './aiConciergeQueryService';
import { createConversation } from './conversation';

const findId = async () =>
  (await queryClient.fetchQuery(aiConciergeQueryService.chatInfo())).data.id;

/** The conversation with the shop's assistant, for as long as the screen that asks is open. */
export function useAIConcierge() {
  const [{ store, open, close, ...actions }] = useState(() => createConversation(findId));
  const state = useStore(store);
  useEffect(() => {
    void open();
    return close;
  }, [open, close]);
  return { ...state, ...actions };
}
