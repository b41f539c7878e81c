import { useGetChatInfo } from '@/services/assistant/aiConciergeQueryService';
import { useDesignPrefetch } from '@/services/design/useDesignPrefetch';
import { CampaignOffer } from './CampaignOffer';
import { DailyLoginOffer } from './DailyLoginOffer';
import { ReferralGreeting } from './ReferralGreeting';
import { useZipChecker } from './useZipChecker';

/** What a shop needs beside its home screen. */
export function HomeIntegrationSubscription() {
  useDesignPrefetch();
  useZipChecker();
  useGetChatInfo();
  return (
    <>
      <ReferralGreeting />
      <DailyLoginOffer />
      <CampaignOffer />
    </>
  );
}
