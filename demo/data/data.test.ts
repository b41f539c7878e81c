/** @jest-environment node */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { englishResources } from '@/i18n/resources';
import { range } from './products';
import german from './texts/de.json';

const placeholders = (text = '') => (text.match(/{{\w+}}/g) ?? []).toSorted().join(' ');

test('German texts have a key of the app and its placeholders', () => {
  const english: Record<string, Record<string, string>> = englishResources;
  const wrong = Object.entries(german).flatMap(([namespace, texts]) =>
    Object.entries(texts).filter(([key, text]) => {
      const original = english[namespace]?.[key];
      return original === undefined || placeholders(original) !== placeholders(text);
    }),
  );
  expect(wrong).toEqual([]);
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
