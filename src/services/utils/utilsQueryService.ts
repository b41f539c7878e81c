import { mutationOptions, queryOptions } from '@tanstack/react-query';
import { read } from '@/services/clients/answer';
import * as api from './utilsApi';

const key = <Name extends string>(name: Name) => ['utils', name] as const;

export const utilsQueryKeys = {
  base: () => ['utils'] as const,
  uploadImage: () => key('uploadImage'),
  deleteAccount: () => key('deleteAccount'),
  highlightFeature: () => key('highlightFeature'),
  satisfactionFeedback: () => key('satisfactionFeedback'),
  productStickers: () => key('productStickers'),
  campaigns: () => key('campaigns'),
  sendSatisfactionFeedback: () => key('sendSatisfactionFeedback'),
  trackInstallation: () => key('trackInstallation'),
  listCurrency: () => key('listCurrency'),
  getConfig: () => key('getConfig'),
};

export const utilsServices = { api, queryKeys: utilsQueryKeys };

export const utilsQueryService = {
  uploadImage: () =>
    mutationOptions({ mutationKey: utilsQueryKeys.uploadImage(), mutationFn: api.uploadImageAPI }),
  deleteAccount: () =>
    mutationOptions({
      mutationKey: utilsQueryKeys.deleteAccount(),
      mutationFn: api.deleteAccountAPI,
    }),
  highlightFeature: () =>
    queryOptions({
      queryKey: utilsQueryKeys.highlightFeature(),
      queryFn: api.getHightLightFeatureAPI,
    }),
  satisfactionFeedback: () =>
    queryOptions({
      queryKey: utilsQueryKeys.satisfactionFeedback(),
      queryFn: () => read(api.satisfactionFeedbackAPI({ type: 'get' })),
    }),
  sendSatisfactionFeedback: () =>
    mutationOptions({
      mutationKey: utilsQueryKeys.sendSatisfactionFeedback(),
      mutationFn: (feedback: api.SatisfactionFeedback) =>
        api.satisfactionFeedbackAPI({ type: 'send', device: 'Android', ...feedback }),
    }),
  trackInstallation: () =>
    mutationOptions({
      mutationKey: utilsQueryKeys.trackInstallation(),
      mutationFn: api.trackInstallation,
    }),
  productStickers: () =>
    queryOptions({
      queryKey: utilsQueryKeys.productStickers(),
      queryFn: () => read(api.getProductStickersAPI()),
    }),
  listCurrencyMarket: () =>
    queryOptions({
      queryKey: utilsQueryKeys.listCurrency(),
      queryFn: () => read(api.getListCurrencyMarketAPI()),
    }),
  getConfig: () =>
    queryOptions({ queryKey: utilsQueryKeys.getConfig(), queryFn: api.getConfigAPI }),
  getCampaigns: () =>
    queryOptions({
      queryKey: utilsQueryKeys.campaigns(),
      queryFn: () => read(api.getCampaignsAPI()),
    }),
};
