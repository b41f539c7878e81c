import { scriptValue } from '@/utils/scriptValue';

interface Search {
  /** Milliseconds from one look to the next. */
  every: number;
  looks: number;
  /**
   * The body of a function that looks once and returns true when there is nothing more to look for.
   * It may call `post(type, payload)`, which `WebBridge` hears.
   */
  look: string;
  /** Type of the message that tells that all looks were in vain. */
  missing?: string;
}

/** A script that waits for something that another app's script puts into the page. */
export const searchPage = ({ every, looks, look, missing }: Search) => `(function () {
  function post(type, payload) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, payload: payload }));
  }
  function look() { ${look} }
  var count = 0;
  // phones may tell twice that one page has loaded
  clearInterval(window.quenloSearch);
  var search = (window.quenloSearch = setInterval(function () {
    count += 1;
    if (count > ${looks}) {
      clearInterval(search);
      ${missing ? `post(${scriptValue(missing)});` : ''}
    } else if (look()) clearInterval(search);
  }, ${every}));
})();
true;`;

/** A script that lays rules over the page's own. */
export const addStyle = (rules: string) => `(function () {
  var style = document.getElementById('quenlo-cheating') || document.createElement('style');
  style.id = 'quenlo-cheating';
  style.textContent = ${scriptValue(rules)};
  document.head.appendChild(style);
})();
true;`;
