import { hosts } from '../hosts';
import { demoAddress, page, refuse, to, type Call, type Reply, type Route } from '../http';
import { productBy } from '../storefront/lookup';
import { chatWindow } from './chatWindow';

const script = (body: string): Reply => ({
  headers: { 'content-type': 'text/javascript; charset=utf-8' },
  body: `(() => { ${chatWindow}\n${body} })();`,
});

/** Shopify's chat keeps in the page's storage whether it is open, and does to the cart what its links say. */
const inbox = (call: Call) => {
  const pen = productBy({ handle: 'brass-pen' })?.variants[0]?.id.replace(/^.*\//, '');
  const links = [
    ['Put two brass pens into the cart', `cart/add?id=${pen}&quantity=2`],
    ['Buy a brass pen at once', `cart/${pen}:1`],
    ['Take 10 % off', 'discount/WELCOME10?redirect=/cart'],
    ['Look at a brass pen', 'products/brass-pen'],
  ].map(([text, path]) => [text, demoAddress(call.here, `https://${hosts.shop}/${path}`)]);
  return page(
    'Chat',
    `<inbox-online-store-chat></inbox-online-store-chat><script>${chatWindow}
    setTimeout(() => {
      const root = document.querySelector('inbox-online-store-chat').attachShadow({ mode: 'open' });
      root.innerHTML = '<button class="chat-toggle">Chat</button><div></div>';
      const remember = (isOpen) => localStorage.setItem('shopifyChatData', JSON.stringify({ isOpen }));
      remember(false);
      root.querySelector('.chat-toggle').onclick = () => {
        remember(true);
        openChat(root.querySelector('div'), {
          language: (window.Shopify || {}).locale, links: ${JSON.stringify(links)}, onClose: () => remember(false),
        });
      };
    }, 300);</script>`,
  );
};

/** Its window stands in a frame, with a button that would leave an empty page. */
const gorgias = () =>
  page(
    'Chat',
    `<script>setTimeout(() => {
      window.GorgiasChat = { open() {
        const frame = document.createElement('iframe');
        frame.title = 'Chat';
        frame.style = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
        document.body.appendChild(frame);
        ${chatWindow}
        openChat(frame.contentDocument.body, {});
      } };
    }, 500);</script>`,
  );

const tidio = script(`
  const visitor = document.tidioIdentify || {};
  const hearers = {};
  const tell = (event) => (hearers[event] || []).forEach((hear) => hear());
  window.tidioChatApi = {
    on: (event, hear) => (hearers[event] = hearers[event] || []).push(hear),
    open: () => openChat(document.body, {
      name: visitor.name, language: document.tidioChatLang, onClose: () => tell('close'),
    }),
  };
  document.dispatchEvent(new Event('tidioChat-ready'));`);

const repAI = script(`
  const waiting = window.rep.events.load || [];
  const hearers = {};
  const tell = (event) => (hearers[event] || []).forEach((hear) => hear());
  window.rep = {
    on: (event, hear) => (hearers[event] = hearers[event] || []).push(hear),
    configure() {},
    open() {
      openChat(document.querySelector('.vf-container'), { onClose: () => tell('close') });
      tell('open');
    },
  };
  waiting.forEach((hear) => hear());`);

/** Quenlo's support, which merchants write to. The app closes it. */
const crisp = ({ url }: Call) => {
  const name = JSON.stringify(url.searchParams.get('user_nickname') ?? '').replace(/</g, '\\u003c');
  return page(
    'Chat',
    `<style>[name=closeChat] { display: none; }</style>
    <script>${chatWindow}\nopenChat(document.body, { title: 'Quenlo', name: ${name} });</script>`,
  );
};

const forDemo = (key: string | undefined | null, reply: Reply) =>
  key === 'demo-shop' ? reply : refuse(404, 'Unknown key');

/** The chats in which people reach the shop, and merchants reach Quenlo. */
export const chatRoutes: Route[] = [
  to(`GET ${hosts.api}/api/mobile/v1/integrations/shopify-inbox`, inbox),
  to(`GET ${hosts.api}/api/mobile/v1/integrations/gorgias`, gorgias),
  to(`GET ${hosts.apps}/tidio/:key.js`, ({ params }) => forDemo(params.key, tidio)),
  to(`GET ${hosts.apps}/rep/vfLoader.js`, () => repAI),
  to(`GET ${hosts.apps}/crisp/chat/embed/`, crisp),
];
