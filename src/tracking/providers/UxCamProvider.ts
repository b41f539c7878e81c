import { formatVariant } from '../formats';
import { EVENT_TYPE, type TrackAddToCartPayload, type TrackViewProductPayload } from '../payloads';
import { MixpanelProvider } from './MixpanelProvider';

/** Takes what Mixpanel takes, but no records within a record. */
export class UxCamProvider extends MixpanelProvider {
  trackViewProduct(payload: TrackViewProductPayload) {
    this.track(EVENT_TYPE.VIEW_PRODUCT, { ...payload, from: JSON.stringify(payload.from) });
  }
  trackAddToCart(payload: TrackAddToCartPayload) {
    const variant = JSON.stringify(formatVariant(payload.variant));
    this.track(EVENT_TYPE.ADD_TO_CART, { ...payload, variant });
  }
}
