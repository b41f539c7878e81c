import { mutationOptions, queryOptions } from '@tanstack/react-query';
import { read } from '@/services/clients/answer';
import { checkoutLoginRequire, getAppStoreInfo, getShopInfo } from './shopInfoApi';

export const shopInfoQueryKeys = {
  base: () => ['shopInfo'] as const,
  checkoutLoginRequire: () => ['checkoutLoginRequire'] as const,
  appStoreInfo: () => ['appStoreInfo'] as const,
};

export const shopInfoQueryService = {
  getShopInfo: mutationOptions({ mutationKey: shopInfoQueryKeys.base(), mutationFn: getShopInfo }),
  checkoutLoginRequire: queryOptions({
    queryKey: shopInfoQueryKeys.checkoutLoginRequire(),
    queryFn: () => read(checkoutLoginRequire()),
  }),
  getAppleTrackId: () =>
    queryOptions({ queryKey: shopInfoQueryKeys.appStoreInfo(), queryFn: getAppStoreInfo }),
};
