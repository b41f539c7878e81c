import type { StockLocation, StockSettings } from './types';

/** The locations to show, in their order. */
export function filterStockByCountry(locations: StockLocation[], settings?: StockSettings | null) {
  const listed = [...locations].sort((one, other) => one.order - other.order);
  // The farthest comes first: so the app wants it.
  if (settings?.geoEnabled && !settings.geoSortLocations)
    listed.sort((one, other) => other.distance - one.distance);
  return listed.filter(
    ({ name, stock, distance, maxDistance }) =>
      name && !(settings?.hideEmptyLocations && stock === 0) && distance <= maxDistance,
  );
}

/** What a location says about its stock, and in which colours. */
export function getColorByStock(stock = 0, settings?: StockSettings | null) {
  const { styleLocationColor, styleInventoryColor } = settings ?? {};
  if (!settings?.useThresholdValues)
    return { styleLocationColor, styleInventoryColor, label: String(stock) };

  const rows = settings.displayLocStockText
    .filter((row) => row.amount !== undefined)
    .sort((one, other) => Number(one.amount) - Number(other.amount));
  const fitting = rows.find((row) => Number(row.amount) >= stock);
  const row = fitting ?? rows.find(({ isOpen }) => isOpen);
  return {
    styleLocationColor,
    styleInventoryColor: row?.colorHex ?? (fitting ? undefined : styleLocationColor),
    label: row?.text || String(stock),
  };
}
