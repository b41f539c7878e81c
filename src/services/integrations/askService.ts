import type { FetchQueryOptions, QueryKey } from '@tanstack/react-query';
import { queryClient } from '@/services/clients/queryClient';

/** Milliseconds that somebody has waited in vain. */
const LONG = 5000;
/** Milliseconds within which the next question belongs to the same press, which does not wait once more. */
const SAME_PRESS = 1000;
/** Milliseconds during which other presses don't wait for that service either. */
const REST = 30_000;

/** When somebody last waited in vain, by the first word of the service's keys. */
const gaveUp = new Map<unknown, number>();

/**
 * What a press wants to know of an outside service; nothing when that has never told. One that has just let somebody
 * wait is asked all the same, for the next press. Who is `patient` waits for it each time.
 */
export async function askService<Data, Key extends QueryKey>(
  query: FetchQueryOptions<Data, Error, Data, Key>,
  { patient = false } = {},
) {
  const [service] = query.queryKey;
  const known = () => queryClient.getQueryData<Data>(query.queryKey);
  const begin = Date.now();
  const since = Math.abs(begin - (gaveUp.get(service) ?? 0));
  if (since < SAME_PRESS) return known();
  const isWaiting = patient || since > REST;
  const answer = queryClient.fetchQuery(query).catch(() => {
    const end = Date.now();
    if (isWaiting && end - begin > LONG) gaveUp.set(service, end);
    return known(); // after a weak moment an earlier answer is as good
  });
  return isWaiting ? answer : known();
}
