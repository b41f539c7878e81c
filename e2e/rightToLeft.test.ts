import assert from 'node:assert/strict';
import { test } from './browser';

test(
  'on an Arabic device English texts begin where the page’s lines do',
  { locale: 'ar' },
  async ({ page }) => {
    await page.goto('/?gallery=text');
    const end = await page.getByText('Italic, as quotes are set').evaluate((text) => {
      const letters = document.createRange();
      letters.selectNodeContents(text);
      return letters.getBoundingClientRect().right;
    });
    assert.ok(end > 370, `The line begins at ${end}`);
  },
);
