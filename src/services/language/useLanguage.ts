import { useQuery } from '@tanstack/react-query';
import { chooseLanguage } from '@/i18n/languageActive';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { languageConfigQueryService } from './languageConfig';
import { loadLocaleResource, setLanguageApp } from './loadLocaleResource';

/** The language in force, those the shop offers, and the switch to another. */
export function useLanguage() {
  const chosen = useAppStore((state) => state.defaultLanguage);
  const shopInfo = useShopInfoStore((state) => state.shopInfo);
  const isLoadingLanguage = useUtilsStore((state) => state.isLoadingLanguage);
  const { data: integrationLanguages } = useQuery({
    ...languageConfigQueryService.getLanguageConfig(),
    enabled: Boolean(shopInfo?.translation?.enable),
    select: (answer) => answer.data.data,
  });
  return {
    languageActive: chooseLanguage(chosen, shopInfo),
    integrationLanguages,
    isLoadingLanguage,
    setLanguageApp,
    loadLocaleResource,
  };
}
