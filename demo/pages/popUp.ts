import { popUpApp } from '../data/integrations';
import { hosts } from '../hosts';
import type { Call } from '../http';
import { cdnAddress } from '../storefront/pictures';
import { usedApps } from '../usedApps';

/** A pop-up of the shop's website. Whoever has closed it sees it no more. */
export const popUp = (call: Call) => {
  if (!usedApps().includes(popUpApp)) return '';
  const card = `<style>
    .modal-backdrop { position: fixed; inset: 0; display: flex; align-items: center; background: #0008; font: 16px/1.5 system-ui, sans-serif; }
    .modal-card { position: relative; flex: 1; overflow: hidden; border-radius: 16px; color: #2b2a28; background: #fbf7f0; }
    .blocks-renderer { padding-bottom: 24px; text-align: center; }
    .blocks-renderer img { display: block; width: 100%; }
    .close-button { position: absolute; top: 8px; right: 8px; width: 44px; height: 44px; font-size: 20px; border: 0; border-radius: 50%; background: #fffc; }
  </style><div class="modal-backdrop"><div class="modal-card"><button class="close-button" aria-label="Close">×</button>
    <div class="pop-content-blocks"><div class="blocks-renderer"><img alt="" src="${cdnAddress('banners/pottery.webp', call)}">
    <h2>The kiln opens on Thursday</h2><p>Be the first to see the new mugs.</p>
    <a href="https://${hosts.shop}/collections/kitchen">Have a look</a></div></div></div></div>`;
  return `<div id="brellis-app"></div><script>
    setTimeout(() => {
      if (localStorage.getItem('brellis-closed')) return;
      const root = document.getElementById('brellis-app').attachShadow({ mode: 'open' });
      root.innerHTML = ${JSON.stringify(card).replace(/</g, '\\u003c')};
      root.querySelector('.close-button').onclick = () => {
        localStorage.setItem('brellis-closed', 'yes');
        root.replaceChildren();
      };
    }, 500);
  </script>`;
};
