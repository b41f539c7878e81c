import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { customerQueryService } from './customerQueryService';

/** Gets a customer of the new accounts a token for cart and checkout, or another one. False without an answer. */
export const exchangeToken = () =>
  queryClient
    .fetchQuery({
      ...customerQueryService.accessTokenCreate(
        useAppStore.getState().customerHeadless.accessToken,
      ),
      staleTime: 0,
    })
    .then(
      () => true,
      () => false,
    );
