import { DailyLoginOffer } from './DailyLoginOffer';
import { ReferralGreeting } from './ReferralGreeting';

/** What the loyalty programme opens over a shop by itself. */
export default function LoyaltyOffers() {
  return (
    <>
      <ReferralGreeting />
      <DailyLoginOffer />
    </>
  );
}
