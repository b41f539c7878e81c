import { shelves } from '../data/collections';
import { colours, type Colour } from '../data/colours';
import type { Text } from '../graphql/context';
import { textIn } from '../graphql/context';
import { products, type Product } from '../storefront/catalogue';
import { productBy } from '../storefront/lookup';
import { related } from '../storefront/search';
import { globalId } from '../storefront/globalId';

interface Action {
  type: string;
  data: unknown;
}
export interface Answer {
  text: Text;
  actions?: Action[];
  /** The connection breaks in the middle of it. */
  breaks?: boolean;
}
interface Question {
  message: string;
  image?: string;
  action?: Action;
  language: string;
}

const idOf = ({ id }: Product) => id.replace(/^.*\//, '');
const cards = (list: Product[]): Action[] => [
  { type: 'show_products', data: list.slice(0, 6).map(idOf) },
];

export const greeting: Answer = {
  text: {
    en: 'Hello! I know everything in this shop by name. What are you looking for?',
    de: 'Hallo! Ich kenne alles in diesem Laden beim Namen. Was suchst du?',
  },
  actions: [
    { type: 'suggestion_chips', data: ['sales_event_query', 'stock_inquiry', 'return_policy'] },
  ],
};

/** What somebody may want to know beside products, by a word of the question. */
const topics: [RegExp, () => Answer][] = [
  [
    /thunder|gewitter/i,
    () => ({
      text: {
        en: 'Thunder does no harm to our lamps. Their cables are covered with cotton, their switches are made of brass, and their plugs are the kind that one likes to pull out in time. After that there is candlelight.',
        de: 'Gewitter schadet unseren Lampen nicht. Ihre Kabel sind mit Baumwolle umhüllt, ihre Schalter aus Messing, und ihre Stecker zieht man gern rechtzeitig heraus. Danach gibt es Kerzenlicht.',
      },
      breaks: true,
    }),
  ],
  [
    /human|person|mensch/i,
    () => ({
      text: {
        en: 'Gladly. Write to **hello@linden-loft.test**, and Marta answers on the same day.',
        de: 'Gern. Schreib an **hello@linden-loft.test**, und Marta antwortet noch am selben Tag.',
      },
    }),
  ],
  [
    /return|rückgabe|zurück/i,
    () => ({
      text: {
        en: 'You have **30 days** to change your mind:\n\n- Put what you did not use into any box.\n- The way back is free.\n- You get the price back as soon as the parcel is here.',
        de: 'Du hast **30 Tage** Zeit, es dir anders zu überlegen:\n\n- Leg in irgendeinen Karton, was du nicht benutzt hast.\n- Der Rückweg ist kostenlos.\n- Du bekommst den Preis zurück, sobald das Paket hier ist.',
      },
    }),
  ],
  [
    /sale|aktion|angebot/i,
    () => ({
      text: {
        en: 'Yes! These cost less at the moment.',
        de: 'Ja! Diese hier kosten gerade weniger.',
      },
      actions: cards(products.filter(({ goods }) => goods.was)),
    }),
  ],
  [
    /\bnew\b|neu/i,
    () => ({
      text: { en: 'These have just come in.', de: 'Diese hier sind gerade eingetroffen.' },
      actions: cards(products.slice(-6)),
    }),
  ],
];

const numbers: Record<string, number> = { ten: 10, zehn: 10, twenty: 20, zwanzig: 20, fifty: 50 };

/** The most that something may cost, when the question says so. */
function limitIn(question: string) {
  const [, limit = ''] = /\b(?:under|below|unter|bis)\W+(\w+)/i.exec(question) ?? [];
  return numbers[limit.toLowerCase()] ?? (Number.parseInt(limit, 10) || Infinity);
}

/** The products that a question names best, within the price that it allows. */
function wanted(question: string) {
  const most = limitIn(question);
  const words = question.toLowerCase().match(/\p{L}{3,}/gu) ?? [];
  const score = ({ goods, title, productType }: Product) => {
    const name = ['en', 'de'].map((language) => textIn(title, language).toLowerCase()).join(' ');
    const more = `${JSON.stringify(productType)} ${goods.tags.join(' ')}`.toLowerCase();
    const hits = words.map((word) => {
      const stem = word.replace(/(?<=....)en$|(?<=...)s$/, '');
      return new RegExp(`\\b${stem}|${stem}\\b`, 'u').test(name) ? 3 : more.includes(word) ? 1 : 0;
    });
    return hits.reduce((sum: number, hit) => sum + hit, 0);
  };
  const found = products
    .map((product) => ({ product, score: score(product) }))
    .filter(({ product, score: hit }) => hit > 0 && product.goods.price <= most)
    .toSorted((a, b) => b.score - a.score);
  return found
    .filter((each) => each.score * 2 > (found[0]?.score ?? 0))
    .map(({ product }) => product);
}

const greens: Colour[] = ['seagreen', 'teal', 'olive'];

/** Says so when the product comes in the green that was asked for, but is pictured in another colour. */
function ofGreen(question: string, product?: Product): Text {
  const [first, ...others] = product?.goods.colours ?? [];
  const green = others.find((colour) => greens.includes(colour));
  if (!/green|grün/i.test(question) || !first || greens.includes(first) || !green)
    return { en: '', de: '' };
  const { en, de } = colours[green].title;
  return {
    en: ` Green is there, too: choose **${en}**.`,
    de: ` Grün gibt es auch: wähl **${de}**.`,
  };
}

const named = (data: unknown) => {
  const { product } = (data ?? {}) as { product?: { id?: string; options?: string[] } };
  return { told: product, product: productBy({ id: globalId('Product', product?.id ?? '') }) };
};

const added = (data: unknown, language: string): Answer => {
  const { told, product } = named(data);
  const title = product?.title ?? '';
  const options = told?.options?.filter((each) => !each.includes('Default')).join(', ');
  const what = (spoken: string) => `**${textIn(title, spoken)}**${options ? ` (${options})` : ''}`;
  return {
    text: { en: `${what('en')} is in your cart.`, de: `${what('de')} liegt im Warenkorb.` },
    actions: [
      { type: 'inform_add_to_cart', data: { product: told } },
      {
        type: 'inform_add_to_cart_cta',
        data: {
          cta: {
            related_products: textIn({ en: 'What goes with it?', de: 'Was passt dazu?' }, language),
            checkout: textIn({ en: 'Check out', de: 'Zur Kasse' }, language),
          },
        },
      },
    ],
  };
};

const relatives = (data: unknown): Answer => {
  const { product } = named(data);
  return {
    text: { en: 'These get on well with it.', de: 'Diese hier vertragen sich gut damit.' },
    actions: [
      { type: 'suggest_relevant_products', data: product ? related(product).map(idOf) : [] },
    ],
  };
};

const shelfNames = (language: string) =>
  shelves
    .slice(0, 4)
    .map(({ title }) => `- ${textIn(title, language)}`)
    .join('\n');

export function answerTo({ message, image, action, language }: Question): Answer {
  if (action?.type === 'inform_add_to_cart') return added(action.data, language);
  if (action?.type === 'suggest_relevant_products') return relatives(action.data);
  const topic = topics.find(([word]) => word.test(message))?.[1]();
  if (topic) return topic;
  const found = wanted(message);
  const green = ofGreen(message, found[0]);
  if (found.length > 0 || image)
    return {
      text: image
        ? {
            en: 'What a lovely picture. These come closest to it.',
            de: 'Was für ein schönes Bild. Diese hier kommen ihm am nächsten.',
          }
        : {
            en: `I have looked along all our shelves. This is what I would take home myself.${textIn(green, 'en')}`,
            de: `Ich habe in allen unseren Regalen nachgesehen. Das hier würde ich selbst mit nach Hause nehmen.${textIn(green, 'de')}`,
          },
      actions: cards(found.length > 0 ? found : products),
    };
  return {
    text: {
      en: `I am not sure that we have that. But we do have:\n\n${shelfNames('en')}`,
      de: `Ich bin nicht sicher, ob wir das haben. Aber es gibt bei uns:\n\n${shelfNames('de')}`,
    },
  };
}
