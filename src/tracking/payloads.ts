import type { Customer } from '@/stores/appStore';

export interface TrackSearchPayload {
  keyword: string;
}
export interface TrackViewProductPayload {
  /** Ids are bare numbers, here and below. */
  product_id: string;
  product_name: string;
  product_price?: number;
  /** Where the shopper came from. */
  from?: { description: string };
}
export interface TrackAddToCartPayload {
  product_id: string;
  product_name: string;
  product_price: number;
  /** How many were added. */
  number: number;
  variant: { name: string; value: string }[];
}
export interface TrackCheckoutPayload {
  checkout_id: string;
  /** The lines of the cart. */
  item: unknown[];
}
export interface TrackWishlistPayload {
  product_id: string;
  product_name: string;
  product_price?: number;
}
export interface TrackCustomerPayload {
  email: string;
  user_id: string;
}

/** A service that is told what shoppers do. Each one takes the reports that it has a use for. */
export interface TrackingProvider {
  /** Whose reports follow; none after a sign-out. */
  setUserId?(id?: string): void;
  trackSearchProduct?(payload: TrackSearchPayload): void;
  trackViewProduct?(payload: TrackViewProductPayload): void;
  trackAddToCart?(payload: TrackAddToCartPayload): void;
  trackProceedCheckout?(payload: TrackCheckoutPayload): void;
  trackCheckoutSuccess?(payload: TrackCheckoutPayload): void;
  trackAddToWishlist?(payload: TrackWishlistPayload): void;
  trackRemoveFromWishlist?(payload: TrackWishlistPayload): void;
  trackLogin?(payload: TrackCustomerPayload): void;
  trackLogout?(payload: TrackCustomerPayload): void;
  trackViewOrder?(payload: { order_id: string }): void;
  trackRegisterSuccess?(customer: Partial<Customer>): void;
}
