import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import type { MarketRegion } from '@/services/utils/types';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';

/** The countries that the shop sells to, each once, by name. */
function listRegions(markets: { regions?: MarketRegion[] }[]): MarketRegion[] {
  const byCode = new Map<string, MarketRegion>();
  for (const region of markets.flatMap(({ regions = [] }) => regions))
    if (!byCode.has(region.code)) byCode.set(region.code, region);
  return [...byCode.values()].sort((a, b) => a.name.localeCompare(b.name));
}

const none: [] = [];

/** Where the shop sells, and in which currencies. */
export function useMarket() {
  const enableMultipleCurrency = useShopInfoStore(({ shopInfo }) =>
    isPluginOn(shopInfo, 'multi_currency_support'),
  );
  const { data } = useQuery({
    ...utilsQueryService.listCurrencyMarket(),
    enabled: enableMultipleCurrency,
    select: (answer) => answer.data.data,
  });
  const markets = data?.markets ?? none;
  const listCurrencyMarket = useMemo(() => listRegions(markets), [markets]);
  return {
    markets,
    backupRegion: data?.backup_region,
    listCurrencyMarket,
    enableMultipleCurrency,
    getCountryCodeAvailable: (code?: string | null) =>
      listCurrencyMarket.find((region) => region.code === code),
  };
}
