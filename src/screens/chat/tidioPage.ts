import { tell } from '@/components/chat/tell';
import { CONFIG } from '@/config/config';
import { toDemo } from '@/platform/demo';
import type { Customer } from '@/stores/appStore';
import { scriptValue } from '@/utils/scriptValue';

interface TidioVisit {
  publicKey: string;
  language: string;
  customer?: Customer;
}

const visitorOf = ({ id, email, firstName, lastName, phone }: Customer) => ({
  distinct_id: id,
  email,
  name: [firstName, lastName].filter(Boolean).join(' '),
  phone: phone ?? '',
});

/** A page with nothing but Tidio's chat, which opens at once and knows who is signed in. */
export function tidioPage({ publicKey, language, customer }: TidioVisit) {
  const address = toDemo(`${CONFIG.TIDIO_URL}/${encodeURIComponent(publicKey)}.js`);
  return `<!doctype html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"></head>
<body><script>(function () {
  document.tidioChatLang = ${scriptValue(language)};
  ${customer?.id ? `document.tidioIdentify = ${scriptValue(visitorOf(customer))};` : ''}
  function open() {
    tidioChatApi.open();
    tidioChatApi.on('close', function () { ${tell('close')} });
    ${tell('open')}
  }
  if (window.tidioChatApi) tidioChatApi.on('ready', open);
  else document.addEventListener('tidioChat-ready', open);
  var script = document.createElement('script');
  script.src = ${scriptValue(address)};
  script.onerror = function () { ${tell('failed')} };
  document.body.appendChild(script);
})();</script></body></html>`;
}
