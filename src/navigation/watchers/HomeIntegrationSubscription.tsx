import { Suspense } from 'react';
import { useGetChatInfo } from '@/services/assistant/aiConciergeQueryService';
import { useDesignPrefetch } from '@/services/design/useDesignPrefetch';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { lazyComponent } from '@/utils/lazyComponent';
import { CampaignOffer } from './CampaignOffer';
import { useZipChecker } from './useZipChecker';

const LoyaltyOffers = lazyComponent(() => import('./LoyaltyOffers'));

/** What a shop needs beside its home screen. */
export function HomeIntegrationSubscription() {
  useDesignPrefetch();
  useZipChecker();
  useGetChatInfo();
  const isMember = useAppStore(({ customer }) => Boolean(customer.id));
  const isInvited = useLoyaltyStore(({ referral }) => Boolean(referral.code && referral.isOpen));
  return (
    <>
      {(isMember || isInvited) && (
        <Suspense fallback={null}>
          <LoyaltyOffers />
        </Suspense>
      )}
      <CampaignOffer />
    </>
  );
}
