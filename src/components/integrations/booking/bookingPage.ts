import { isShopAddress } from '@/routing/shopHosts';
import { cartCookie } from '@/services/cart/usePageCart';
import { addStyle, searchPage } from '../pageScripts';

/** Gives a page of the shop's website the app's cart; any other gets nothing. */
export const ownCartCookie = (cartId: string, address: string) =>
  cartId && isShopAddress(address) ? cartCookie(cartId, address) : 'true;';

/** Leaves nothing of the shop's page but the booking, without the ways out that the app has itself. */
const EA_STYLE = `
  #main-content, header { visibility: hidden; }
  store-header, .servicify-modal-close, .vtl-ub-gift-root, [data-servicify='continue-shopping'],
  [data-servicify='checkout'], #qn-popup-download, vellmark { display: none !important; }
  .ReactModal__Content { width: 100% !important; height: 100% !important; max-width: 100% !important;
    max-height: 100% !important; border-radius: 0 !important; box-sizing: border-box; }
  .fGAGqV { padding: 10px !important; }`;

export const EA_POST_MESSAGE = {
  WEB_DOMAIN: 'webDomain',
  SELECT_TIME_BUTTON_CLICKED: 'selectTimeButtonClicked',
  NOT_FOUND_BUTTON: 'notFoundButton',
};

/** Opens the booking as soon as its button is there. */
export const EA_SCRIPT = `${addStyle(EA_STYLE)}
window.ReactNativeWebView.postMessage(
  JSON.stringify({ type: '${EA_POST_MESSAGE.WEB_DOMAIN}', payload: location.hostname }));
${searchPage({
  every: 200,
  looks: 49,
  look: `
    var place = document.getElementById('digital-appointments-select-time-btn');
    var button = place && place.querySelector('button');
    if (!button) return false;
    button.click();
    post('${EA_POST_MESSAGE.SELECT_TIME_BUTTON_CLICKED}');
    return true;`,
  missing: EA_POST_MESSAGE.NOT_FOUND_BUTTON,
})}`;
