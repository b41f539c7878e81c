import { useIntegrations } from '@/services/integrations/useIntegrations';

/** What the shop's review app can do, each true where it can. */
interface ReviewIntegrationMeta {
  get_reviews?: boolean;
  get_questions?: boolean;
  sort_reviews?: boolean;
  create_review?: boolean;
  up_vote?: boolean;
  down_vote?: boolean;
}

/** The shop's review app: its code, empty without one, and what it can do. */
export function useReviewApp() {
  const found = useIntegrations().integrationByCategory('product_reviews');
  return { app: found?.app_code ?? '', can: (found?.meta ?? {}) as ReviewIntegrationMeta };
}
