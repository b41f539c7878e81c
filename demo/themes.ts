import { shops, type Domain } from './data/shops';
import { themesOf } from './data/design/themes';
import { shopNow } from './shopNow';
import { kept } from './state';

type Documents = Partial<Record<'branding' | 'navigations', Record<string, unknown>>>;

interface Shelf {
  /** The theme that shoppers see. */
  live: string;
  /** What the merchant has saved of a theme, and what shoppers got of that. */
  saved: Record<string, Documents>;
  published: Record<string, Documents>;
}
const shelf = (domain: Domain) =>
  kept(`themes:${domain}`, (): Shelf => ({
    live: String(shops[domain].theme),
    saved: {},
    published: {},
  }));

/** The theme that a request names; without one, or with an unknown one, the live theme. */
const themeIn = (url: URL) => {
  const id = url.searchParams.get('theme_id') ?? '';
  return themesOf(shopNow()).has(id) ? id : shelf(shopNow()).live;
};

/** A request for the app as shoppers have it gets what was published, any other what was saved last. */
export const designFor = (url: URL) => {
  const { live, saved, published } = shelf(shopNow());
  const isPreview = url.searchParams.has('theme_id') && url.searchParams.get('mode') !== 'live';
  const id = isPreview ? themeIn(url) : live;
  const changes = (isPreview ? saved : published)[id];
  return { ...themesOf(shopNow()).get(id)!, ...changes };
};

/** What a merchant edits. */
export const savedDesign = (url: URL) => ({
  ...themesOf(shopNow()).get(themeIn(url))!,
  ...shelf(shopNow()).saved[themeIn(url)],
});

export const saveDesign = (url: URL, documents: Documents) => {
  const { saved } = shelf(shopNow());
  saved[themeIn(url)] = { ...saved[themeIn(url)], ...documents };
};

export const publish = (id: string) => {
  if (!themesOf(shopNow()).has(id)) return false;
  const themes = shelf(shopNow());
  themes.live = id;
  themes.published[id] = { ...themes.saved[id] };
  return true;
};

export const liveTheme = () => Number(shelf(shopNow()).live);
export const hasUnpublished = () => {
  const { live, saved, published } = shelf(shopNow());
  return JSON.stringify(saved[live] ?? {}) !== JSON.stringify(published[live] ?? {});
};

/** Changes with all that was saved or published. */
export const themesNow = () => shelf(shopNow());
