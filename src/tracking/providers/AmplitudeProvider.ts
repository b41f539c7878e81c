import { formatLineItems, formatVariant } from '../formats';
import { EVENT_TYPE, type TrackAddToCartPayload, type TrackCheckoutPayload } from '../payloads';
import { ServiceProvider } from './ServiceProvider';

export class AmplitudeProvider extends ServiceProvider {
  trackAddToCart(payload: TrackAddToCartPayload) {
    this.track(EVENT_TYPE.ADD_TO_CART, { ...payload, variant: formatVariant(payload.variant) });
  }
  trackProceedCheckout(payload: TrackCheckoutPayload) {
    this.track(EVENT_TYPE.PROCEED_TO_CHECKOUT, { ...payload, item: formatLineItems(payload.item) });
  }
  /** Merchants' reports read a list at the start of a checkout, and a text at its end. */
  trackCheckoutSuccess(payload: TrackCheckoutPayload) {
    const item = JSON.stringify(formatLineItems(payload.item));
    this.track(EVENT_TYPE.CHECKOUT_SUCCESS, { ...payload, item });
  }
}
