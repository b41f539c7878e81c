import { useDesignPrefetch } from '@/services/design/useDesignPrefetch';

/** What a shop needs beside its home screen. */
export function HomeIntegrationSubscription() {
  useDesignPrefetch();
  return null;
}
