import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { loyaltyApi } from './loyaltyApi';

/** Who chose to earn points by sharing a product gets them for the next product that they share. */
export function completeShareTask() {
  const { latestPressGetPointEvent: task, setLatestPressGetPointEvent } =
    useLoyaltyStore.getState();
  if (!task?.earningId || task.event !== 'share_product') return;
  const { id } = useAppStore.getState().customer;
  loyaltyApi
    .completeLoyaltyEarningPoint({ id, type: 'product', data: task })
    .catch(() => undefined);
  setLatestPressGetPointEvent(null);
}
