import { useEffect } from 'react';
import { refreshShop } from '@/services/clients/shopAnswers';
import { useMarket } from '@/services/shop/useMarket';
import { useAppStore } from '@/stores/appStore';
import { getShopInfo } from '@/stores/shopInfo';

/** Shows prices for the shopper's country when the shop sells there, else for the one it falls back on. */
export function MarketsSubscription() {
  const { backupRegion, getCountryCodeAvailable } = useMarket();
  const countryCode = useAppStore((state) => state.countryCode);
  const region =
    getCountryCodeAvailable(countryCode) ?? getCountryCodeAvailable(backupRegion?.code);
  const code = region?.code;
  const currencyCode = region?.currency.currencyCode;
  useEffect(() => {
    if (!code || !currencyCode) return;
    useAppStore.getState().setAppStore({ countryCode: code, currencyCode });
    // whoever names no country is told the prices of the shop's own
    const before = countryCode ?? getShopInfo()?.shop.country;
    if (before && before !== code) refreshShop();
  }, [countryCode, code, currencyCode]);
  return null;
}
