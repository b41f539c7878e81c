import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { defaultHttpClient } from '@/services/clients/axiosConfig';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { isNumber } from '@/utils/isNumber';
import { recordOf, recordsOf, textOf } from '@/utils/records';
import type { StockLabel, StockLocation, StockSettings } from './types';

type Plain = Record<string, unknown>;
interface VariantParams {
  app: string;
  /** The bare number. */
  variantId: string;
}

/** The app sends numbers as texts, too. */
const numberOf = (value: unknown) =>
  value !== null && isNumber(value) ? Number(value) : undefined;

const labelOf = ({ amount, text, colorHex }: Plain): StockLabel => ({
  amount: isNumber(amount) ? Number(amount) : undefined,
  isOpen: amount === null,
  text: textOf(text),
  colorHex: textOf(colorHex) || undefined,
});

const settingsOf = (settings: Plain): StockSettings => ({
  geoEnabled: Boolean(settings.geoEnabled),
  geoSortLocations: Boolean(settings.geoSortLocations),
  hideEmptyLocations: Boolean(settings.hideEmptyLocations),
  useThresholdValues: Boolean(settings.useThresholdValues),
  displayLocStockText: recordsOf(settings.displayLocStockText).map(labelOf),
  styleLocationColor: textOf(settings.styleLocationColor) || undefined,
  styleInventoryColor: textOf(settings.styleInventoryColor) || undefined,
  noInventoryHide: Boolean(settings.noInventoryHide),
  noInventoryTextContent: textOf(settings.noInventoryTextContent),
});

const locationOf = (location: Plain, index: number): StockLocation => ({
  id: String(location.id ?? index),
  name: textOf(location.name),
  stock: numberOf(location.stock),
  order: numberOf(location.order) ?? 0,
  distance: numberOf(location.distance) ?? 0,
  maxDistance: numberOf(location.maxDistance) ?? 0,
});

async function getStockSettings({ app }: { app: string }) {
  const answer = await integrationProxyClient.get<Plain>(`stock/v1/${app}/settings`);
  const settings = recordOf(recordOf(answer.data?.data)?.settings);
  return settings ? settingsOf(settings) : null;
}

async function getStockByVariant({ app, variantId }: VariantParams) {
  const answer = await integrationProxyClient.get<Plain>(`stock/v1/${app}/stock-by-variant`, {
    params: { variantId },
  });
  return recordsOf(recordOf(answer.data?.data)?.locations).map(locationOf);
}

/** The app knows the country by the device's network address. */
async function getCurrentCountryCode() {
  const answer = await defaultHttpClient.get(`${CONFIG.GEO_STOCK_API_URL}/user_country_code`);
  return textOf(recordOf(answer.data)?.countryCode);
}

/** Milliseconds for which the country and the settings count as known. */
const FRESH = 120_000;

export const queryKeys = {
  base: () => ['stock'] as const,
  getStockSettings: (params: { app: string }) => ['stock', 'settings', params] as const,
  getStockByVariant: (params: VariantParams) => ['stock', 'stock-by-variant', params] as const,
  getCurrentCountryCode: () => ['stock', 'current-country-code'] as const,
};

export const stockQueryService = {
  getStockSettings: (params: { app: string }) =>
    queryOptions({
      queryKey: queryKeys.getStockSettings(params),
      queryFn: () => getStockSettings(params),
      staleTime: FRESH,
    }),
  getStockByVariant: (params: VariantParams) =>
    queryOptions({
      queryKey: queryKeys.getStockByVariant(params),
      queryFn: () => getStockByVariant(params),
    }),
  getCurrentCountryCode: () =>
    queryOptions({
      queryKey: queryKeys.getCurrentCountryCode(),
      queryFn: getCurrentCountryCode,
      staleTime: FRESH,
    }),
};
