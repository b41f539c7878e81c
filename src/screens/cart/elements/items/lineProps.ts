import type { CartLine } from '@/services/cart/types';
import type { DesignElement } from '@/stores/branding';

/** What every part of a cart's line is given: the line, and the design of the "cart_items" element. */
export interface LineProps extends DesignElement {
  cartLineItem: CartLine;
  /** Asks first. */
  onPressRemove: () => void;
  /** `quiet`: milliseconds without another change until the shop hears of it. */
  onChangeQuantity: (quantity: number, quiet?: number) => void;
}

/** Whether the design puts an element there: "badge" is the middle of the line, "price" its end. */
export const isShownWith = (place: 'badge' | 'price', element?: DesignElement) =>
  element?.settings?.show_with === place;

/** The design's editor writes the button's look beside its settings. */
export const trashOf = (elements: DesignElement['elements']) =>
  ({ ...elements?.trash }) as { show_with?: string; color?: string };
