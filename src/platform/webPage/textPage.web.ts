import { scriptValue } from '@/utils/scriptValue';
import { fromDemo, toDemo } from '../demo';
import type { PageEvents, PageFrame } from './events.web';

/**
 * The page's half of the bridge. A page given as text has an origin of its own, as on a phone: it
 * can't read what the app keeps in the browser, and the two speak by messages alone.
 */
const BRIDGE = `(function () {
  function send(message) {
    message.title = document.title;
    parent.postMessage(message, '*');
  }
  window.ReactNativeWebView = { postMessage: function (data) { send({ posted: String(data) }); } };
  addEventListener('message', function (event) {
    if (event.source === parent && event.data.run) (0, eval)(event.data.run);
  });
  addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    var place = link.getAttribute('href');
    // with a base, a browser would look for the place on the website
    if (place.charAt(0) === '#') location.hash = place;
    else send({ wanted: link.href });
  });
})();`;

const script = (code: string) => `<script>(0, eval)(${scriptValue(code)})</script>`;
const attribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** The page with the bridge in front of its own scripts. */
export const textDocument = (html: string, baseUrl = '', firstScript = '') =>
  [
    '<!doctype html>',
    baseUrl && `<base href="${attribute(toDemo(baseUrl))}">`,
    script(BRIDGE),
    firstScript && script(firstScript),
    html.replace(/^\s*<!doctype[^>]*>/i, ''),
  ].join('');

export function followText(
  frame: HTMLIFrameElement,
  events: () => PageEvents,
  { baseUrl = 'about:blank', onLink }: { baseUrl?: string; onLink: (url: string) => void },
): PageFrame {
  const run = (code: string) => frame.contentWindow?.postMessage({ run: code }, '*');
  const hear = ({ source, data }: MessageEvent) => {
    if (source !== frame.contentWindow) return;
    if (typeof data.posted === 'string') events().onMessage(data.posted, baseUrl, data.title);
    if (typeof data.wanted === 'string') onLink(fromDemo(data.wanted, baseUrl));
  };
  const end = () => {
    const { lastScript, onEnd } = events();
    if (lastScript) run(lastScript);
    onEnd(baseUrl);
  };
  window.addEventListener('message', hear);
  frame.addEventListener('load', end);
  return {
    run,
    reload: () => run('location.reload()'),
    close: () => {
      window.removeEventListener('message', hear);
      frame.removeEventListener('load', end);
    },
  };
}
