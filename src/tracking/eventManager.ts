import type { Customer } from '@/stores/appStore';
import type {
  TrackAddToCartPayload,
  TrackCheckoutPayload,
  TrackCustomerPayload,
  TrackingProvider,
  TrackSearchPayload,
  TrackViewProductPayload,
  TrackWishlistPayload,
} from './payloads';
import { qnTrackingProvider } from './qnTrackingProvider';

/** Hands each report to every provider. None of them can hold up or fail its caller. */
export class EventManager {
  private providers = new Map<string, TrackingProvider>();

  registerProvider(key: string, provider: TrackingProvider) {
    this.providers.set(key, provider);
  }

  setUserId = (id?: string) => this.tell((provider) => provider.setUserId?.(id));
  trackSearchProduct = (payload: TrackSearchPayload) =>
    this.tell((provider) => provider.trackSearchProduct?.(payload));
  trackViewProduct = (payload: TrackViewProductPayload) =>
    this.tell((provider) => provider.trackViewProduct?.(payload));
  trackAddToCart = (payload: TrackAddToCartPayload) =>
    this.tell((provider) => provider.trackAddToCart?.(payload));
  trackProceedCheckout = (payload: TrackCheckoutPayload) =>
    this.tell((provider) => provider.trackProceedCheckout?.(payload));
  trackCheckoutSuccess = (payload: TrackCheckoutPayload) =>
    this.tell((provider) => provider.trackCheckoutSuccess?.(payload));
  trackAddToWishlist = (payload: TrackWishlistPayload) =>
    this.tell((provider) => provider.trackAddToWishlist?.(payload));
  trackRemoveFromWishlist = (payload: TrackWishlistPayload) =>
    this.tell((provider) => provider.trackRemoveFromWishlist?.(payload));
  trackViewOrder = (payload: { order_id: string }) =>
    this.tell((provider) => provider.trackViewOrder?.(payload));
  trackRegisterSuccess = (customer: Partial<Customer>) =>
    this.tell((provider) => provider.trackRegisterSuccess?.(customer));

  /** A sign-in is reported under the new identity, a sign-out still under the old one. */
  trackLogin = (payload: TrackCustomerPayload) => {
    this.setUserId(payload.email);
    this.tell((provider) => provider.trackLogin?.(payload));
  };
  trackLogout = (payload: TrackCustomerPayload) => {
    this.tell((provider) => provider.trackLogout?.(payload));
    this.setUserId();
  };

  private tell(report: (provider: TrackingProvider) => void) {
    for (const provider of this.providers.values()) {
      try {
        report(provider);
      } catch {
        // What a shopper does counts more than who hears of it.
      }
    }
  }
}

export const eventManager = new EventManager();
eventManager.registerProvider('qn', qnTrackingProvider);
