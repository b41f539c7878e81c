import { demoAddress, to, type Route } from '../http';
import { shopPage } from '../pages/style';

const topics = {
  languages: [
    'Two languages',
    'Shoppers read your app in English or German, whichever their phone speaks.',
  ],
  stock: [
    'Out-of-stock hiding',
    'What is sold out leaves the lists of your app, and comes back when you have some again.',
  ],
} as const;
export type Topic = keyof typeof topics;

/** Where Quenlo's news and settings lead a merchant who wants to know more. */
export const helpAddress = (here: string, topic: Topic) =>
  demoAddress(here, `https://merchants/help/${topic}`);

export const helpRoutes: Route[] = (Object.keys(topics) as Topic[]).map((topic) =>
  to(`GET merchants/help/${topic}`, () => shopPage(topics[topic][0], `<p>${topics[topic][1]}</p>`)),
);
