import { translator, type TranslationResources } from '@/i18n/translator';
import type { MobileApiResponse } from '@/services/clients/answer';
import { useAppStore } from '@/stores/appStore';
import { useUtilsStore } from '@/stores/utilsStore';
import { recordOf } from '@/utils/records';
import { languageConfigApi } from './languageConfig';

/** The loyalty programme words its own texts; a shop without one changes nothing. */
async function loadLoyaltyTexts(code: string, shopTexts: Promise<unknown>, signal: AbortSignal) {
  try {
    const answer = await languageConfigApi.getLoyaltyTexts(code);
    const texts = Object.entries(answer.data.data ?? {});
    await shopTexts; // the programme's words win, whichever answer comes first
    const storefront = Object.fromEntries(
      texts.map(([key, text]) => [key.replace('common.', ''), text]),
    );
    if (texts.length > 0 && !signal.aborted) translator.addBundle(code, { storefront });
  } catch {
    // The shop's own texts stay.
  }
}

let latest: AbortController | undefined;

/**
 * Lays the shop's texts of a language over the app's own, in the place of whatever was loaded before. Texts still on
 * their way are given up; those that did not come are asked for again after `rest` milliseconds.
 */
export async function loadLocaleResource(code: string, rest = 1000) {
  latest?.abort();
  const { signal } = (latest = new AbortController());
  const shopTexts = languageConfigApi.getTexts(code, signal).then((answer) => {
    if (signal.aborted) return;
    const body = recordOf<MobileApiResponse<TranslationResources | null>>(answer.data);
    if (body) {
      translator.clearBundles();
      translator.addBundle(code, body.data ?? {});
    } else {
      // a server in trouble is asked less and less often
      setTimeout(() => signal.aborted || void loadLocaleResource(code, rest * 2), rest);
    }
    useUtilsStore.getState().setUtilsStore({ isLoadingLanguage: false });
  });
  void loadLoyaltyTexts(code, shopTexts, signal);
  await shopTexts;
}

async function loadDateNames(code: string) {
  try {
    const { setDateLocale } = await import('@/i18n/dates'); // no first screen writes dates
    await setDateLocale(code);
  } catch {
    // Whoever writes a date fetches this code anew, and writes English ones.
  }
}

/** Switches texts and dates to a language, as far as its texts are here. */
export function speak(code: string) {
  translator.changeLanguage(code);
  void loadDateNames(code);
}

/** Switches to a language and starts to load its texts; returns at once. */
export function setLanguageApp(code = useAppStore.getState().defaultLanguage || 'en') {
  speak(code);
  void loadLocaleResource(code);
}
