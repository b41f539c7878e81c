import { CampaignOffer } from './CampaignOffer';
import { DailyLoginOffer } from './DailyLoginOffer';
import { ReferralGreeting } from './ReferralGreeting';

/** What may open over a shop some time after the start. */
export default function Offers() {
  return (
    <>
      <ReferralGreeting />
      <DailyLoginOffer />
      <CampaignOffer />
    </>
  );
}
