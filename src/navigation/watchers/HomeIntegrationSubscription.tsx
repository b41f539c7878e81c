import { Suspense } from 'react';
import { useGetChatInfo } from '@/services/assistant/aiConciergeQueryService';
import { useDesignPrefetch } from '@/services/design/useDesignPrefetch';
import { lazyComponent } from '@/utils/lazyComponent';
import { useZipChecker } from './useZipChecker';

const Offers = lazyComponent(() => import('./Offers'));

/** What a shop needs beside its home screen. */
export function HomeIntegrationSubscription() {
  useDesignPrefetch();
  useZipChecker();
  useGetChatInfo();
  return (
    <Suspense fallback={null}>
      <Offers />
    </Suspense>
  );
}
