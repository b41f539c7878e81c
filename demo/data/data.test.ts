/** @jest-environment node */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { englishResources } from '@/i18n/resources';
import { listScreen } from '@/stores/appDesign';
import { textsInCode } from '@/testing/textsInCode';
import { hosts } from '../hosts';
import { design } from './design';
import { posts } from './instagram';
import { range } from './products';
import german from './texts/de.json';

/**
 * Reduces a text to its sorted placeholders, so that two languages may use them in a different
 * order: both `{{name}} has {{count}}` and `{{count}} for {{name}}` give `{{count}} {{name}}`.
 * Repeated ones stay, hence their number has to agree too. `match` returns null when there are
 * none, which the fallback turns into an empty list.
 */
const placeholders = (text = '') => (text.match(/{{\w+}}/g) ?? []).toSorted().join(' ');

test('German texts have a key of the app and its placeholders', () => {
  const english: Record<string, Record<string, string>> = englishResources;
  const named = new Set(textsInCode().map(({ namespace, key }) => `${namespace}:${key}`));
  const wrong = Object.entries(german).flatMap(([namespace, texts]) =>
    Object.entries(texts).filter(([key, text]) => {
      const original = english[namespace]?.[key];
      // The filter keeps what is wrong. A key without an English resource passes if the code names
      // it, and there is then no original to compare placeholders with.
      if (original === undefined) return !named.has(`${namespace}:${key}`);
      return placeholders(original) !== placeholders(text);
    }),
  );
  expect(wrong).toEqual([]);
});

test('whoever reads German meets no English text of the app', () => {
  const translated: Record<string, Record<string, string>> = german;
  // Tests for truth, so a key with an empty translation is reported like one that is absent.
  const missing = textsInCode().filter(({ namespace, key }) => !translated[namespace]?.[key]);
  expect(missing).toEqual([]);
});

test('every product has an id of its own, a picture of each color and its video', () => {
  expect(new Set(range.map(({ id }) => id)).size).toBe(range.length);
  const files = range.flatMap(({ colours, handle, video }) => [
    ...(colours?.map((colour) => `products/${handle}-${colour}.webp`) ?? [
      `products/${handle}.webp`,
    ]),
    ...(video ? [`videos/${handle}.mp4`] : []),
  ]);
  expect(files.filter((file) => !existsSync(join(__dirname, '..', 'pictures', file)))).toEqual([]);
});

test('the design has a screen of each kind, and names no picture or font that is missing', () => {
  const kinds = new Set(design.screens.map(({ type }) => type));
  // Looks in one direction only: a kind that the app lists must occur in the design, while several
  // screens of one kind are fine.
  expect(listScreen.filter((type) => !kinds.has(type))).toEqual([]);

  // The group ends before a question mark or a quote, so `shop/wordmark.webp?v=1` yields the file
  // `shop/wordmark.webp`. `matchAll` throws without the `g` flag.
  const address = new RegExp(`https://${hosts.cdn}/([^?"]+)`, 'g');
  const files = [...JSON.stringify([design, posts]).matchAll(address)].map(([, file]) => file!);
  // Without this, a pattern that matched nothing would leave an empty list and the next check
  // would pass without having looked at a file.
  expect(files.length).toBeGreaterThan(50);
  expect(files.filter((file) => !existsSync(join(__dirname, '..', 'pictures', file)))).toEqual([]);
});
