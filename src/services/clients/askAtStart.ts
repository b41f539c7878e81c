import { isPublishedBuild } from '@/config/config';
import { createPersistStore } from '@/stores/createStore';
import type { Answer, MobileApiResponse } from './answer';
import { localeOfShop, mobileApiClient } from './mobileApiClient';

type Params = Record<string, string | undefined>;
/** Parameters by address. */
type Questions = Record<string, Params>;

/** Milliseconds for which an early answer is good. */
const FRESH = 10_000;
const early = new Map<string, { until: number; answer: Promise<Answer<unknown>> }>();
const nameOf = (url: string, params: Params) => JSON.stringify([url, params]);

const useQuestions = createPersistStore('askedAtStart', () => ({ last: {} as Questions }));
let asked: Questions = {};

/** Asks beside the shop's record for what the last start has asked for after it: nobody waits twice. */
export function askAhead() {
  if (!isPublishedBuild()) return;
  for (const [url, params] of Object.entries(useQuestions.getState().last)) {
    const answer = mobileApiClient.get(url, { params });
    early.set(nameOf(url, params), { until: Date.now() + FRESH, answer });
  }
}

/** For what each start asks for as soon as it has the shop's record. */
export async function askAtStart<Data>(url: string, own: Params, signal?: AbortSignal) {
  const params = { ...own, ...localeOfShop() };
  asked = { ...asked, [url]: params };
  useQuestions.setState({ last: asked });
  const name = nameOf(url, params);
  const { until = 0, answer } = early.get(name) ?? {};
  early.delete(name);
  const known = until > Date.now() ? await answer : undefined;
  if (known?.data) return known as Answer<MobileApiResponse<Data>>;
  return mobileApiClient.get<Data>(url, { params, signal });
}
