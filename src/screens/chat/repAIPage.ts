import { tell } from '@/components/chat/tell';
import { CONFIG } from '@/config/config';
import { toDemo } from '@/platform/demo';
import { scriptValue } from '@/utils/scriptValue';

/** The place of Rep AI's chat. Until its script is there, a stand-in remembers who waits for it. */
export const repAIPage = `<!doctype html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>Document</title>
<script>
if (!window.rep || !window.rep.on) {
  window.rep = Object.assign({}, window.rep);
  window.rep.events = Object.assign({}, window.rep.events);
  window.rep.on = function (event, handler) {
    if (event === 'load') (this.events.load = this.events.load || []).push(handler);
  };
}
</script></head>
<body><div class="container"><div class="vf-container"></div></div></body></html>`;

const look = {
  buttonStyle: 'CHAT_ICON',
  widgetPosition: { p: 'CUSTOM', cp: { x: '25px', y: '25px', h: 'RIGHT', v: 'BOTTOM' } },
};

/** Fetches the chat for the shop of this key, and opens it. */
export const RepAIJavaScript = (partnerKey: string) => `(function () {
  if (document.getElementById('vfLoader')) return; // phones may tell twice that one page has loaded
  var script = document.createElement('script');
  script.id = 'vfLoader';
  script.src = ${scriptValue(toDemo(`${CONFIG.REP_AI_URL}/vfLoader.js`))};
  script.setAttribute('data-pk', ${scriptValue(encodeURIComponent(partnerKey))});
  script.setAttribute('data-e', 'prod');
  script.onload = function () { ${tell('open')} };
  script.onerror = function () { ${tell('failed')} };
  function grow(height) {
    return function () { document.querySelector('.container').style.height = height; };
  }
  window.rep.on('load', function () {
    var rep = window.rep;
    if (!rep) return console.log('[RepAIChat] Rep not available');
    rep.configure(${scriptValue(look)});
    rep.on('open', grow('600px'));
    rep.on('close', grow('70px'));
    setTimeout(function () { rep.open(); }, 100);
  });
  (document.getElementById('vfHolder') || document.head).appendChild(script);
})();
true;`;
