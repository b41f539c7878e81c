import NiceModal from '@ebay/nice-modal-react';
import { queryClient } from '@/services/clients/queryClient';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { useSatisfactionFeedbackStore as store } from '@/stores/satisfactionFeedback';
import { useShopInfoStore } from '@/stores/shopInfo';
import { offerSurvey } from './offerSurvey';

const show = jest.spyOn(NiceModal, 'show').mockResolvedValue(undefined);

test.each([
  ['comes once more than the merchant says', { is_enabled: true }, true, 2, 3],
  ['comes each time without a limit', { is_enabled: true }, false, 3, 0],
  ['stays away when it is off', { is_enabled: false }, true, 0, 0],
  ['stays away after purchases', { is_enabled: true, checkout_success: 0 }, true, 0, 0],
])('of three occasions, the survey %s', (_case, settings, checked, surveys, counted) => {
  show.mockClear();
  store.setState(store.getInitialState());
  const plugins = [{ key: 'satisfaction_feedback', status: 1 }];
  useShopInfoStore.setState({ shopInfo: { plugins } as never });
  const data = { data: { data: { ...settings, frequency: { checked, val: 1 } } } } as never;
  queryClient.setQueryData(utilsQueryService.satisfactionFeedback().queryKey, data);
  for (let occasion = 0; occasion < 3; occasion += 1) offerSurvey();
  expect([show.mock.calls.length, store.getState().frequency]).toEqual([surveys, counted]);
});
