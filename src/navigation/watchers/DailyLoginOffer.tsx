import { useLoyaltyDailyLoginWithCodePush } from '@/services/loyalty/useLoyaltyDailyLoginWithCodePush';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';

function Offer() {
  useLoyaltyDailyLoginWithCodePush();
  return null;
}

/** Reminds members of the daily check-in, unless they don't want that or are being welcomed. */
export function DailyLoginOffer() {
  const customerId = useAppStore(({ customer }) => String(customer.id ?? ''));
  const isWanted = useLoyaltyStore(
    ({ listCloseDailyLoginModal, referral }) =>
      !listCloseDailyLoginModal.includes(customerId) && !(referral.code && referral.isOpen),
  );
  return customerId && isWanted ? <Offer key={customerId} /> : null;
}
