import { addressKind, webAddress } from './addressKind';

test.each([
  ['a page of the web', 'https://shop.example/care', 'page', 'https://shop.example/care'],
  ['a page without its scheme', 'shop.example:8080/a', 'page', 'https://shop.example:8080/a'],
  ['an address that names a host only', '//shop.example', 'page', 'https://shop.example'],
  ['a scheme further on', 'shop.example/?to=tel:1', 'page', 'https://shop.example/?to=tel:1'],
  ['a page that only another page may open', 'data:text/html,<b>hi</b>', 'page', undefined],
  ['a part of a page', 'blob:https://shop.example/1', 'page', undefined],
  ['a mail', 'MAILTO:ada@shop.example', 'system', undefined],
  ['a telephone', ' tel:+351220000000', 'system', undefined],
  ['another app', 'whatsapp://send?text=https://shop.example', 'system', undefined],
  ['another app by its full name', 'com.bank.app://pay', 'system', undefined],
  ['code', 'JavaScript:alert(1)', 'refused', undefined],
  ['code behind blanks', '\u0001 java\nscript\t:alert(1)', 'refused', undefined],
  ['a file of the phone', 'file:///data/store', 'refused', undefined],
  ['nothing', ' ', 'page', undefined],
])('%s: %j', (_case, address, kind, opens) => {
  expect(addressKind(address)).toBe(kind);
  expect(webAddress(address)).toBe(opens);
});
