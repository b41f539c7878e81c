import { useNavigationData } from '@/services/design/useNavigationData';
import { useCartData } from '@/services/cart/useCartData';
import { useNotification } from '@/services/notifications/useNotification';

/** The counts over the tabs' icons, by the tabs' keys. */
export function useTabBadges(): Record<string, number | undefined> {
  const shown: string[] = useNavigationData().bottom_bar?.settings?.show_badge_screens ?? [
    'notification',
  ];
  const { unreadNotification } = useNotification();
  const { totalQuantity } = useCartData();
  const counts = { notification: unreadNotification, cart: totalQuantity };
  return Object.fromEntries(Object.entries(counts).filter(([key]) => shown.includes(key)));
}
