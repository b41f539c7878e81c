import { useAppStore } from '@/stores/appStore';
import { findPlugin, getShopInfo, type ShopInfo } from '@/stores/shopInfo';

/** The language that the app speaks: the shopper's choice, else the shop's, else English. */
export function chooseLanguage(chosen: string | null, shopInfo?: ShopInfo): string {
  if (chosen) return chosen;
  const ofShop = shopInfo?.translation?.enable
    ? shopInfo.translation.locale
    : findPlugin(shopInfo, 'multi_language')?.settings?.default;
  return ofShop || 'en';
}

export const getLanguageActive = () =>
  chooseLanguage(useAppStore.getState().defaultLanguage, getShopInfo());

/** What a shop opens in: one that translates but names no language of its own takes its setting's default. */
export const languageAtStart = (shopInfo: ShopInfo) =>
  chooseLanguage(
    useAppStore.getState().defaultLanguage,
    shopInfo.translation?.locale ? shopInfo : { ...shopInfo, translation: undefined },
  );
