import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MODAL_IDS } from '@/config/modalIds';
import * as home from '@/routing/drawerScreens';
import { queryClient } from '@/services/clients/queryClient';
import { showSurvey } from '@/services/notifications/surveyCard';
import { useDemoShop } from '@/testing/demoShop';
import { SatisfactionFeedbackModal } from './SatisfactionFeedbackModal';

useDemoShop();
NiceModal.register(MODAL_IDS.SatisfactionFeedbackModal, SatisfactionFeedbackModal);
const goHome = jest.spyOn(home, 'navigateToHomeScreen').mockReturnValue('');

test.each([
  ['leave people where they were', false, 0],
  ['lead home after a purchase', true, 1],
])('the thanks %s', async (_case, isAfterPurchase, times) => {
  goHome.mockClear();
  render(
    <QueryClientProvider client={queryClient}>
      <NiceModal.Provider />
    </QueryClientProvider>,
  );
  act(() => showSurvey({ is_enabled: true } as never, isAfterPurchase));
  fireEvent.press(await screen.findByText('Submit'));
  fireEvent.press(await screen.findByText('Continue shopping'));
  expect(goHome).toHaveBeenCalledTimes(times);
});
