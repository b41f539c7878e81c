import { useEffect } from 'react';
import { useMarket } from '@/services/shop/useMarket';
import { useAppStore } from '@/stores/appStore';

/** Shows prices for the shopper's country when the shop sells there, else for the one it falls back on. */
export function MarketsSubscription() {
  const { backupRegion, getCountryCodeAvailable } = useMarket();
  const countryCode = useAppStore((state) => state.countryCode);
  const region =
    getCountryCodeAvailable(countryCode) ?? getCountryCodeAvailable(backupRegion?.code);
  const code = region?.code;
  const currencyCode = region?.currency.currencyCode;
  useEffect(() => {
    if (code && currencyCode)
      useAppStore.getState().setAppStore({ countryCode: code, currencyCode });
  }, [countryCode, code, currencyCode]);
  return null;
}
