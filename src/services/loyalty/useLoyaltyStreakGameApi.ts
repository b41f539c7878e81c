import { useIsMutating, useMutation, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { recordOf } from '@/utils/records';
import { claimStreak } from './claimStreak';
import { loyaltyQueryService } from './loyaltyQueryService';
import type { LoyaltyGain, LoyaltyStreakGameProgram } from './types';

const mutationKey = ['loyalty', 'streakGame', 'claim'];

/** The order streak as the loyalty app counts it, and the claim of its prize. */
export function useLoyaltyStreakGameApi(onClaimed: (gain: LoyaltyGain) => Promise<void>) {
  const id = useAppStore(({ customer }) => String(customer.id ?? ''));
  const { data } = useQuery(loyaltyQueryService.getLoyaltyStreakGame({ id }));
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: async () => onClaimed(await claimStreak()),
  });
  return {
    loyaltyStreakGameData: recordOf<LoyaltyStreakGameProgram>(data?.data.data),
    /** One at a time, however often it is pressed. */
    onEarnLoyaltyStreakGame: () => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate();
    },
    isEarnLoyaltyStreakGamePending: useIsMutating({ mutationKey }) > 0,
  };
}
