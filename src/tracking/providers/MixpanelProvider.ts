import type { Customer } from '@/stores/appStore';
import { formatLineItems, formatVariant } from '../formats';
import { EVENT_TYPE, type TrackAddToCartPayload, type TrackCheckoutPayload } from '../payloads';
import { ServiceProvider } from './ServiceProvider';

const withTextOfLines = (payload: TrackCheckoutPayload) => ({
  ...payload,
  item: JSON.stringify(formatLineItems(payload.item)),
});

export class MixpanelProvider extends ServiceProvider {
  trackAddToCart(payload: TrackAddToCartPayload) {
    this.track(EVENT_TYPE.ADD_TO_CART, { ...payload, variant: formatVariant(payload.variant) });
  }
  trackProceedCheckout(payload: TrackCheckoutPayload) {
    this.track(EVENT_TYPE.PROCEED_TO_CHECKOUT, withTextOfLines(payload));
  }
  trackCheckoutSuccess(payload: TrackCheckoutPayload) {
    this.track(EVENT_TYPE.CHECKOUT_SUCCESS, withTextOfLines(payload));
  }
  trackRegisterSuccess(customer: Partial<Customer>) {
    this.track('Create Account on Mobile', customer);
  }
}
