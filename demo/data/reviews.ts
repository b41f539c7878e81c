import type { Text } from '../graphql/context';

/** Words of praise that the merchant picked for the app. */
export const praise: { handle: string; by: string; on: string; stars: number; text: Text }[] = [
  {
    handle: 'ceramic-mug',
    by: 'Mira K.',
    on: '2025-11-08',
    stars: 5,
    text: {
      en: 'I bought one. Then one for each person who picked up mine.',
      de: 'Ich habe einen gekauft. Dann einen für jeden, der nach meinem gegriffen hat.',
    },
  },
  {
    handle: 'lounge-chair',
    by: 'Tom Okafor',
    on: '2025-10-21',
    stars: 5,
    text: {
      en: 'The cat took it on the first evening. I sit on the floor next to it and I am happy for her.',
      de: 'Am ersten Abend gehörte er der Katze. Ich sitze daneben auf dem Boden und gönne es ihr.',
    },
  },
  {
    handle: 'wool-throw',
    by: 'Jana P.',
    on: '2025-12-02',
    stars: 4,
    text: {
      en: 'Heavy in the right way. One star is missing because it does not come in green.',
      de: 'Schwer, aber genau richtig. Ein Stern fehlt, weil es sie nicht in Grün gibt.',
    },
  },
  {
    handle: 'linen-shirt',
    by: 'Élodie M.',
    on: '2025-09-14',
    stars: 5,
    text: {
      en: 'Third summer, and it only gets softer.',
      de: 'Der dritte Sommer, und es wird nur weicher.',
    },
  },
];
