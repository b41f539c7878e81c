import { englishResources } from '@/i18n/resources';

const texts = Object.entries(englishResources).flatMap(([namespace, entries]) =>
  Object.entries(entries).map(([key, text]) => `${namespace}:${key} = ${text}`),
);
const textOf = (entry: string) => entry.slice(entry.indexOf(' = ') + 3);

test.each([
  [
    'no placeholder is misspelt, which would show its braces',
    (text: string) => /[{}]/.test(text.replace(/{{\s*\w+\s*}}/g, '')),
  ],
  ['no text is a key that someone forgot to write out', (text: string) => /^\w+_\w+$/.test(text)],
])('%s', (_case, isFaulty) => {
  expect(texts.filter((entry) => isFaulty(textOf(entry)))).toEqual([]);
});
