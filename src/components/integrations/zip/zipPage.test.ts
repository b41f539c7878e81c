import { zipPage } from './zipPage';

test('a text within the script does not end it', () => {
  const page = zipPage(`var ad = '<script src="ad.js"></SCRIPT>'; open(ad);`);
  expect(page).toContain(`"><\\/SCRIPT>'; open(ad);</script></body>`);
});
