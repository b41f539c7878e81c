/** From how much stock on a location shows another text. */
export interface StockLabel {
  amount?: number;
  /** Whether the app set no amount: such a row counts as 0, and also for whatever exceeds all others. */
  isOpen: boolean;
  text: string;
  colorHex?: string;
}

/** How the merchant wants the stock of the shop's locations to be shown. */
export interface StockSettings {
  geoEnabled: boolean;
  geoSortLocations: boolean;
  hideEmptyLocations: boolean;
  useThresholdValues: boolean;
  displayLocStockText: StockLabel[];
  styleLocationColor?: string;
  styleInventoryColor?: string;
  noInventoryHide: boolean;
  noInventoryTextContent: string;
}

export interface StockLocation {
  id: string;
  name: string;
  stock?: number;
  /** The merchant's own order. */
  order: number;
  distance: number;
  maxDistance: number;
}
