import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { earnSurely } from './earnSurely';

/** Who chose to earn points by sharing a product gets them for the next product that they share. */
export function completeShareTask() {
  const { latestPressGetPointEvent: task, setLatestPressGetPointEvent } =
    useLoyaltyStore.getState();
  if (!task?.earningId || task.event !== 'share_product') return;
  if (!useAppStore.getState().customer.id) return;
  setLatestPressGetPointEvent(null);
  earnSurely({ type: 'product', data: task }).catch(() => {});
}
