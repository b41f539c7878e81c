import { Linking } from 'react-native';
import { openAddress } from './openAddress';

test.each([
  ['a telephone number', 'tel:123', 'tel:123'],
  ['a page without its scheme', 'shop.example/care', 'https://shop.example/care'],
  ['nothing that runs code', ' javascript:alert(1)', undefined],
  ['no file of the phone', 'file:///data/store', undefined],
  [
    'the app that Android’s links name',
    'intent://pay?pa=shop@bank#Intent;scheme=upi;package=com.bank;end',
    'upi://pay?pa=shop@bank',
  ],
  ['a page where they name none', 'intent://pay.test/1#Intent;end', 'https://pay.test/1'],
  ['no code in the clothes of an app', 'intent:alert(1)#Intent;scheme=javascript;end', undefined],
])('the system gets %s', async (_case, address, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
  expect(await openAddress(address)).toBe(Boolean(opened));
  expect(openURL.mock.calls).toEqual(opened ? [[opened]] : []);
});

test('an address that no app takes is no crash', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app'));
  expect(await openAddress('whatsapp://send')).toBe(false);
});
