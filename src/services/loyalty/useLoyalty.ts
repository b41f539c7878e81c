import { useMemo } from 'react';
import { useTranslation } from '@/i18n/translator';
import { queryClient } from '@/services/clients/queryClient';
import { loyaltyQueryKeys } from './loyaltyQueryService';
import {
  _getCustomContent,
  _getCustomContentWithPointBranding,
  _getPointBranding,
  formatLoyaltyPoints,
  type LoyaltySentence,
  type LoyaltyTitle,
} from './pointTexts';
import { useLoyaltyShop } from './useLoyaltyShop';

/** What loyalty screens show is asked for again; what none of them shows is read when one opens. */
export function refreshLoyaltyAllApi() {
  const queryKey = loyaltyQueryKeys.base();
  queryClient.removeQueries({ queryKey, type: 'inactive', fetchStatus: 'idle' });
  void queryClient.invalidateQueries({ queryKey, type: 'active' });
}

/** The texts of the loyalty programme in the merchant's own words. */
export function useLoyalty() {
  const { t } = useTranslation();
  const { loyaltyShopData } = useLoyaltyShop();
  const texts = useMemo(
    () => ({
      getPointBranding: (point: unknown) => _getPointBranding({ point, loyaltyShopData, t }),
      getCustomContent: (key: LoyaltyTitle) => _getCustomContent({ key, loyaltyShopData, t }),
      getCustomContentWithPointBranding: (sentence: LoyaltySentence) =>
        _getCustomContentWithPointBranding({ ...sentence, loyaltyShopData, t }),
    }),
    [loyaltyShopData, t],
  );
  return { ...texts, formatLoyaltyPoints, refreshLoyaltyAllApi };
}
