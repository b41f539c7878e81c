/*
 * Closes the showroom with things to read and to answer: a colored paragraph, a question, two
 * articles, a request for a rating and two blocks with empty elements. It is plain data, built
 * once on import, with the shop's host filled into the links at that moment.
 */
import { hosts } from '../../../../hosts';
import { article, picture, type Block } from '../../parts';

/**
 * The paragraph brings its own light text colors in the HTML, so they depend on the dark
 * background; that color is set on the block and again on the text inside, and both have to change
 * together. Both languages repeat the same inline styles, so a change to one belongs in the other.
 * As `article` is handed straight to `map`, it also receives the index and the array.
 */
export const words: Block[] = [
  {
    type: 'text_paragraph',
    settings: { background_color: '#2F5D50', padding_vertical: 24 },
    elements: {
      text_paragraph: {
        settings: {
          content: {
            en: `<h2 style="color: #FBF3E4; margin: 0 0 8px">A promise</h2><p style="color: #DCE8DF; font-family: 'PT Serif'; font-size: 17px">If it breaks, we <strong>mend it</strong>. If we can't, you get a new one. <a style="color: #FFFFFF" href="https://${hosts.shop}/pages/about">Who we are</a></p>`,
            de: `<h2 style="color: #FBF3E4; margin: 0 0 8px">Versprochen</h2><p style="color: #DCE8DF; font-family: 'PT Serif'; font-size: 17px">Geht es kaputt, <strong>flicken wir es</strong>. Geht das nicht, bekommst du ein neues. <a style="color: #FFFFFF" href="https://${hosts.shop}/pages/about">Wer wir sind</a></p>`,
          },
          background_color: '#2F5D50',
        },
      },
    },
  },
  {
    type: 'collapsible_tab',
    elements: {
      collapsible_tab: {
        elements: {
          title: {
            settings: { value: { en: 'How long does linen last?', de: 'Wie lange hält Leinen?' } },
          },
          content: {
            settings: {
              type: 'text',
              value: {
                en: 'Longer than the button. Send it in, and we sew on another one.',
                de: 'Länger als der Knopf. Schick es ein, wir nähen einen neuen an.',
              },
            },
          },
        },
      },
    },
  },
  {
    type: 'blog_post',
    elements: {
      list_articles: {
        settings: {
          gap: 8,
          border_radius: 12,
          article_ids: ['caring-for-linen', 'a-visit-to-the-pottery'].map(article),
        },
      },
    },
  },
  {
    type: 'rate_us',
    elements: {
      rate_us: {
        settings: {
          call_to_action_text: { en: 'Do you like it here?', de: 'Gefällt es dir hier?' },
        },
        elements: { image: { settings: { image_url: picture('shop/icon') } } },
      },
    },
  },
  // these two show up once the shop has an app for them
  { type: 'loyalty', elements: { loyalty: {} } },
  { type: 'google_reviews', elements: { google_reviews: {} } },
];
