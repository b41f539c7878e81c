import { isRecord, recordsOf, textOf, wordOf } from '@/utils/records';

type Part = Record<string, unknown>;

const escaped = (text: unknown) =>
  wordOf(text).replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const inside = (part: Part) => recordsOf(part.children).map(htmlOf).join('');
const within = (tag: string) => (part: Part) => `<${tag}>${inside(part)}</${tag}>`;

const PARTS: Record<string, (part: Part) => string> = {
  paragraph: within('p'),
  heading: (part) => within(`h${Number(part.level)}`)(part),
  list: (part) => within(part.listType === 'ordered' ? 'ol' : 'ul')(part),
  'list-item': within('li'),
  link: (part) => `<a href="${escaped(part.url)}">${inside(part)}</a>`,
  text: ({ value, bold, italic }) => {
    const words = escaped(value).replaceAll('\n', '<br>');
    const slanted = italic ? `<i>${words}</i>` : words;
    return bold ? `<b>${slanted}</b>` : slanted;
  },
};
const htmlOf = (part: Part): string => (PARTS[textOf(part.type)] ?? inside)(part);

/** Shopify keeps formatted text, and lists, as JSON. Nothing for a field that holds plain words or HTML. */
export function fieldHtml(value = ''): string | undefined {
  if (!/^[[{]/.test(value)) return undefined;
  try {
    const content: unknown = JSON.parse(value);
    if (isRecord(content)) return content.type === 'root' ? inside(content) : undefined;
    const entries = (content as unknown[]).map(escaped);
    if (!entries.every(Boolean)) return undefined;
    return `<ul>${entries.map((entry) => `<li>${entry}</li>`).join('')}</ul>`;
  } catch {
    return undefined;
  }
}
