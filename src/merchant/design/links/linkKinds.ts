import { pageWords } from '@/routing/pageWords';

/** What a merchant can let a link lead to. Each kind has a picker in `navigateToData`. */
export type LinkKind = 'screen' | 'collection_id' | 'product_id' | 'external_url';

/** For an entry of the side menu, in the order of the chips. */
export const navigateToSideMenuList: LinkKind[] = [
  'screen',
  'collection_id',
  'product_id',
  'external_url',
];

/** For a push notification. */
export const navigateToNotificationList: LinkKind[] = ['screen', 'product_id', 'collection_id'];

/** What merchants call a page that links lead to: a text or its key. */
export const pageTitle = (word: string) => pageWords.get(word)?.title;

/** The screens that every shop has beside its own home screens; with a loyalty programme, that one too. */
export const screenChoices = (hasLoyalty: boolean) =>
  [...pageWords].flatMap(([value, word]) =>
    word.title && (word.isChoice || (hasLoyalty && value === 'loyalty'))
      ? [{ value, title: word.title }]
      : [],
  );
