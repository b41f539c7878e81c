import { useDesignPrefetch } from '@/services/design/useDesignPrefetch';
import { DailyLoginOffer } from './DailyLoginOffer';
import { ReferralGreeting } from './ReferralGreeting';
import { useZipChecker } from './useZipChecker';

/** What a shop needs beside its home screen. */
export function HomeIntegrationSubscription() {
  useDesignPrefetch();
  useZipChecker();
  return (
    <>
      <ReferralGreeting />
      <DailyLoginOffer />
    </>
  );
}
