import { toDemo } from '@/platform/demo';

const FONTS =
  'https://fonts.googleapis.com/css2?family=Plus+Jakarta+Sans:ital,wght@0,200..800;1,200..800&family=Roboto:ital,wght@0,100;0,300;0,400;0,500;0,700;0,900;1,100;1,300;1,400;1,500;1,700;1,900&amp;display=swap';

/** A script from a file of its own, as it can stand in a page: a text in it may hold the end of a script. */
const inPage = (script: string) => script.replaceAll(/<\/(?=script)/gi, '<\\/');

/**
 * A page with nothing but the zip checker's dialog, which fills it. The dialog takes the page for one of the
 * shop's without a product.
 */
export const zipPage = (script: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1"><title>Document</title>
<link rel="stylesheet" href="${toDemo(FONTS)}">
<style>
  html { font-family: 'Plus Jakarta Sans', sans-serif; background: #fff; font-size: 12px; }
  body { overflow: hidden; background: #fff; }
  .tingle-modal__close, #sac-check { display: none !important; }
  .tingle-modal { padding-top: 0 !important; }
  .tingle-modal-box {
    display: flex !important; flex-direction: column; justify-content: center;
    height: 100% !important; animation: none !important;
  }
  .tingle-modal-box__content { padding: 8px !important; }
</style>
<script>window.ShopifyAnalytics = { meta: { product: { id: undefined } } };</script></head>
<body><script>${inPage(script)}</script></body></html>`;

/** Hears the button that ends the dialog, whenever it appears. */
export const zipScript = `document.addEventListener('click', function (event) {
  if (event.target.closest && event.target.closest('#sac_pop_close'))
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'CONTINUE_SHOPPING' }));
}, true);
true;`;
