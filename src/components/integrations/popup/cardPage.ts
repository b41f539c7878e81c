import { searchPage } from '../pageScripts';

/** Copies the pop-up that the shop's website has put up, and closes it there, so that its app knows. */
export const captureScript = searchPage({
  every: 300,
  looks: 51,
  look: `
    var root = (document.getElementById('brellis-app') || {}).shadowRoot;
    var card = root && root.querySelector('.modal-backdrop');
    var style = root && root.querySelector('style');
    if (!card || !style) return false;
    post('CARD', { modalCard: card.outerHTML, style: style.outerHTML });
    var close = card.querySelector('.close-button');
    if (close) close.click();
    return true;`,
  missing: 'NO_CARD',
});

/** Tells how large the card is, again whenever that changes, and when it is closed. */
const CARD_SCRIPT = `<script>(function () {
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  var content = document.querySelector('.modal-card .blocks-renderer');
  function measure() {
    if (content && content.clientHeight > 0)
      post({ width: content.clientWidth, height: content.scrollHeight });
  }
  if (content) new ResizeObserver(measure).observe(content);
  window.addEventListener('load', measure, true); // pictures don't stretch a box of fixed height
  var close = document.querySelector('.close-button');
  if (close) close.addEventListener('click', function () { post({ action: 'close' }); });
})();</script>`;

/** The pop-up as a page of its own. */
export const cardPage = ({ modalCard, style }: { modalCard: string; style: string }) =>
  `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1"><title></title>
${style}<style>
  .pop-content-blocks { max-height: 100vh !important; }
  .modal-backdrop { background-color: transparent !important; }
  .modal-card { margin: 0 1rem !important; }
</style></head><body>${modalCard}${CARD_SCRIPT}</body></html>`;
