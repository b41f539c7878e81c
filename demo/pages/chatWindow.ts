/**
 * A script with `openChat(place, { title, name, language, links, onClose })`: draws the window that all chat apps
 * of the demo share, in which Marta answers. `links` are pairs of a text and an address.
 */
export const chatWindow = `function openChat(place, { title = 'Linden & Loft', name = '', language = 'en', links = [], onClose }) {
  const words = {
    en: ['Hello', 'This is Marta from the workshop. What can I do for you?', 'Message', 'Send', 'Close the chat', 'Thank you! I will have a look.'],
    de: ['Hallo', 'hier ist Marta aus der Werkstatt. Was kann ich für dich tun?', 'Nachricht', 'Senden', 'Chat schließen', 'Danke! Ich sehe nach.'],
  };
  const [hello, greeting, message, send, close, thanks] = words[language] || words.en;
  place.innerHTML = \`<style>
    .chat { position: fixed; inset: 0; display: flex; flex-direction: column; font: 16px/1.5 system-ui, sans-serif; color: #2b2a28; background: #fbf7f0; }
    .chat header { display: flex; align-items: center; min-height: 56px; padding-left: 16px; color: #fff; background: #2f5d50; }
    .chat header b { flex: 1; }
    .chat ol { flex: 1; overflow: auto; margin: 0; padding: 16px; list-style: none; }
    .chat li { max-width: 85%; width: fit-content; margin-bottom: 12px; padding: 8px 12px; overflow-wrap: anywhere; border-radius: 16px; background: #fff; }
    .chat li.own { margin-left: auto; color: #fff; background: #2f5d50; }
    .chat a { color: #2f5d50; }
    .chat form { display: flex; gap: 8px; padding: 8px; background: #fff; }
    .chat input { flex: 1; min-width: 0; padding: 0 12px; font: inherit; border: 1px solid #b9b2a6; border-radius: 22px; }
    .chat button { min-width: 44px; min-height: 44px; padding: 0 16px; font: inherit; color: #fff; background: #2f5d50; border: 0; border-radius: 22px; }
  </style><section class="chat" role="dialog"><header><b>\${title}</b><button name="closeChat">×</button></header>
    <ol></ol><form><input><button></button></form></section>\`;
  const list = place.querySelector('ol');
  const field = place.querySelector('input');
  const say = (text, className = '') => {
    const item = list.appendChild(document.createElement('li'));
    item.className = className;
    item.textContent = text;
    return item;
  };
  say([hello, name].filter(Boolean).join(' ') + (language === 'de' ? ', ' : '! ') + greeting);
  for (const [text, address] of links) {
    const link = say('').appendChild(document.createElement('a'));
    link.textContent = text;
    link.href = address;
  }
  field.placeholder = message;
  field.setAttribute('aria-label', message);
  place.querySelector('form button').textContent = send;
  place.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    if (!field.value.trim()) return;
    say(field.value, 'own');
    field.value = '';
    setTimeout(say, 700, thanks);
  };
  const cross = place.querySelector('[name=closeChat]');
  cross.setAttribute('aria-label', close);
  cross.onclick = () => { place.replaceChildren(); if (onClose) onClose(); };
}`;
