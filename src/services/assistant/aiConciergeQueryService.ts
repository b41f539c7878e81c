import { queryOptions, useQuery } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { areQueriesOn } from '@/services/clients/queryClient';
import { registerNotification } from '@/services/notifications/pushNotifications';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { getChatInfo } from './assistantApi';

/** What a shop that has the assistant names among its assistants. */
const AI_CONCIERGE_ASSISTANT = 'product_assistant';

export const hasAssistant = (shopInfo?: ShopInfo) =>
  CONFIG.ASSISTANT_URL !== '' &&
  Boolean(shopInfo?.shop.assistants?.includes(AI_CONCIERGE_ASSISTANT));

export const useEnabledAssistant = () => useShopInfoStore(({ shopInfo }) => hasAssistant(shopInfo));

const aiConciergeQueryKeys = {
  all: ['aiConcierge'] as const,
  chatInfo: () => ['aiConcierge', 'chatInfo'] as const,
};

/** Devices without an address would all share one conversation. */
async function findDevice() {
  const { getState } = useAppStore;
  if (!getState().deviceToken) await registerNotification();
  const { deviceToken } = getState();
  if (!deviceToken) throw new Error('This device has no address for messages.');
  return deviceToken;
}

export const aiConciergeQueryService = {
  chatInfo: () =>
    queryOptions({
      queryKey: aiConciergeQueryKeys.chatInfo(),
      queryFn: async () => getChatInfo(await findDevice()),
    }),
};

/** The conversation that this device has with the shop's assistant. */
export function useGetChatInfo() {
  const hasToken = useAppStore(({ deviceToken }) => deviceToken !== '');
  const isEnabled = useEnabledAssistant();
  return useQuery({
    ...aiConciergeQueryService.chatInfo(),
    enabled: hasToken && isEnabled && areQueriesOn(),
    select: ({ data }) => data,
  });
}
