import { addPerson, people, personByEmail } from '../accounts/people';
import { hosts } from '../hosts';
import { escapeHtml, json, page, to, type Call, type Route } from '../http';
import { shopPage } from './style';

const password = 'demo1234';

/** The bridge: the app has it draw the buttons, and gives it what a provider's sign-in ended with. */
const bridge = `<div id="container"></div><p role="status"></p>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; }
  a { display: block; margin-bottom: 8px; padding: 12px; border: 1px solid #b9b2a6; border-radius: 24px; color: #2b2a28; text-align: center; text-decoration: none; }
</style>
<script>
  var container = document.getElementById('container');
  var HIKO = { render: function (place, shop, token) {
    if (!shop || !token || document.querySelector('a')) return;
    ['Orbit', 'Google'].forEach(function (name) {
      place.insertAdjacentHTML('beforebegin', '<a href="../provider">Continue with ' + name + '</a>');
    });
  } };
  function encryptData(en, shop) {
    fetch('../provider/result', { method: 'POST', body: JSON.stringify({ en: en, shop: shop }) })
      .then(function (answer) { return answer.json(); })
      .then(function (result) {
        if (result.fault) document.querySelector('[role=status]').textContent = result.fault;
        else window.ReactNativeWebView.postMessage(JSON.stringify(result));
      });
  }
</script>`;

const end = (en: string) => `js/login.html?en=${encodeURIComponent(en)}`;
/** Who can be signed in there; the last one is up to no good. */
const provider = () =>
  shopPage(
    'Orbit',
    `<p>Who are you?</p>
<p><a href="${end('ada@quenlo.test')}">Ada</a></p>
<p><a href="${end('robin@orbit.test')}">Robin, who is new to the shop</a></p>
<p><a href="${escapeHtml(end("');alert(1)//</script>"))}">Mallory</a></p>`,
  );

const resultOf = ({ json: { en } }: Call) => {
  const known = personByEmail(en);
  if (known && !known.activationToken) return json({ email: en, password: known.password });
  if (en !== 'robin@orbit.test') return json({ fault: `Nobody is called ${en}` });
  const person = known ?? addPerson({ email: en, password: '', firstName: 'Robin' });
  person.activationToken ??= `social-${people().length}`;
  return json({ name: 'activate', id: person.id, token: person.activationToken, password });
};

/** The sign-in with an account of another company. */
export const socialSignInRoutes: Route[] = [
  to(`GET ${hosts.apps}/integration/hiko.html`, () => page('Sign in', bridge)),
  to(`GET ${hosts.apps}/provider`, provider),
  to(`POST ${hosts.apps}/provider/result`, resultOf),
];
