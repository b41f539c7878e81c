import { queryClient } from '@/services/clients/queryClient';
import type { AppCategory } from './appCategories';
import { integrationsQueryService, type Integration } from './integrationsQueryService';

/** Milliseconds that somebody has waited in vain, after which the same press does not wait once more. */
const LONG = 5000;
/** Milliseconds within which the next question belongs to the same press. */
const SAME_PRESS = 1000;
let gaveUp = 0;

/**
 * The shop's app of a kind, for what must not go on without knowing of it. A list that could not be read is no
 * "no": it is asked for again. Nothing when that fails, too.
 */
export async function findIntegration(type: AppCategory): Promise<Integration | undefined> {
  const begin = Date.now();
  if (Math.abs(begin - gaveUp) < SAME_PRESS) return undefined;
  try {
    const { data } = await queryClient.fetchQuery(integrationsQueryService.getIntegrations());
    return data.data.find(({ category }) => category?.type === type);
  } catch {
    const end = Date.now();
    if (end - begin > LONG) gaveUp = end;
    return undefined;
  }
}
