import { searchPage } from '../pageScripts';

/** What the scripts tell of the offer dialog. */
export const MAO_POST_MESSAGE = {
  NOT_FOUND_BUTTON: 'notFoundButton',
  MAKE_AN_OFFER_BUTTON_CLICKED: 'makeAnOfferButtonClicked',
  DIV_DISPLAY_CHANGED: 'divDisplayChanged',
} as const;

/** Presses the button that opens the dialog. */
export const triggerButtonClickScript = searchPage({
  every: 200,
  looks: 49,
  look: `
    var button = document.querySelector('.product-form__add-button.button.button--primary.mf_button');
    if (!button) return false;
    button.click();
    post('${MAO_POST_MESSAGE.MAKE_AN_OFFER_BUTTON_CLICKED}');
    return true;`,
  missing: MAO_POST_MESSAGE.NOT_FOUND_BUTTON,
});

/** Watches the dialog until it is hidden, which is all that closing it does. */
export const triggerCloseButtonClickScript = searchPage({
  every: 200,
  looks: 1,
  look: `
    var dialog = document.getElementById('iframe-div');
    if (!dialog) {
      post('${MAO_POST_MESSAGE.NOT_FOUND_BUTTON}');
      return true;
    }
    new MutationObserver(function () {
      post('${MAO_POST_MESSAGE.DIV_DISPLAY_CHANGED}', getComputedStyle(dialog).display);
    }).observe(dialog, { attributes: true, attributeFilter: ['style'] });
    return true;`,
});
