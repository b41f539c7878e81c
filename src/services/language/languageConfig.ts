import { queryOptions } from '@tanstack/react-query';
import type { Texts, TranslationResources } from '@/i18n/translator';
import { read } from '@/services/clients/answer';
import { askAtStart } from '@/services/clients/askAtStart';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { mobileApiClient } from '@/services/clients/mobileApiClient';

interface LanguageConfig {
  /** The languages that the shop offers. */
  codes: string[];
}

export const languageConfigApi = {
  getLanguageConfig: () => mobileApiClient.get<LanguageConfig>('v1/settings/multi-language'),
  getTexts: (locale: string, signal?: AbortSignal) =>
    askAtStart<TranslationResources>('v3/translations', { locale }, signal),
  getLoyaltyTexts: (locale: string) =>
    integrationProxyClient.get<Texts>('loyalty/v2/vellmark/shop/localizations', {
      params: { locale },
    }),
};

const languageConfigQueryKeys = { base: () => ['languageConfig'] as const };

export const languageConfigQueryService = {
  getLanguageConfig: () =>
    queryOptions({
      queryKey: languageConfigQueryKeys.base(),
      queryFn: () => read(languageConfigApi.getLanguageConfig()),
    }),
};
