/*
 * Builds the showroom's text blocks: announcements, a paragraph, a collapsible tab and requests
 * for a rating. Three small functions wrap the given texts and settings in the nesting that each
 * block type needs, and `notes` calls them while the module loads. For that reason the functions
 * and `about` have to stand above the list, since a `const` can't be read before its line has run.
 */
import type { Text } from '../../../../graphql/context';
import { hosts } from '../../../../hosts';
import { heading, picture, toCollection, type Block, type Settings } from '../../parts';

/**
 * The settings are spread last, so a caller may replace the square corners or even the text. The
 * outer `gap: 0` belongs to the block itself and can't be changed through this function.
 */
const announcement = (text: Text, settings: Settings): Block => ({
  type: 'announcement_bar',
  settings: { gap: 0 },
  elements: { announcement_bar: { settings: { text, border_radius: 0, ...settings } } },
});

/**
 * Without `before` the spread adds nothing, and the key `before_content` is missing altogether
 * instead of being undefined. An empty object counts as given and would create it with empty
 * settings. As the arguments go by position, a tab with a `before` has to pass `more` too, if only
 * as `{}`.
 */
const tab = (title: Text, content: Settings, more: Settings = {}, before?: Settings): Block => ({
  type: 'collapsible_tab',
  elements: {
    collapsible_tab: {
      settings: more,
      elements: {
        title: { settings: { value: title } },
        content: { settings: content },
        ...(before && { before_content: { settings: before } }),
      },
    },
  },
});

/**
 * Called with a text alone, it sets nothing but that text, which shows the block in its plainest
 * look. The second call in `notes` adds padding around a longer text.
 */
const rating = (call_to_action_text: Text, settings: Settings = {}): Block => ({
  type: 'rate_us',
  elements: { rate_us: { settings: { call_to_action_text, ...settings } } },
});

/**
 * Put into the HTML of both languages below, so the English and the German link can't drift apart.
 * The host comes from the shared list and isn't written out here.
 */
const about = `https://${hosts.shop}/pages/about`;

/** What merchants write between their pictures, in several looks. */
export const notes: Block[] = [
  announcement(
    {
      en: 'Our workshop rests from 24 December to 6 January; orders leave again on the 7th',
      de: 'Unsere Werkstatt ruht vom 24. Dezember bis zum 6. Januar, Bestellungen gehen ab dem 7. wieder hinaus',
    },
    { animation: 'None', text_color: '#FFFFFF', background_color: '#43324D' },
  ),
  {
    type: 'text_paragraph',
    elements: {
      block_heading: heading({ title: { en: 'Made to be mended', de: 'Zum Flicken gemacht' } }),
      text_paragraph: {
        settings: {
          content: {
            en: `<p>Every piece comes with <em>a name</em> and a drawer of spare parts:</p><ul><li>buttons and yarn for ten years</li><li>lids, handles and wicks</li><li>a <a href="${about}">workshop</a> that answers</li></ul><p><img src="${picture('banners/mill')}" alt="The linen mill"></p>`,
            de: `<p>Jedes Stück hat <em>einen Namen</em> und eine Schublade voller Ersatzteile:</p><ul><li>Knöpfe und Garn für zehn Jahre</li><li>Deckel, Griffe und Dochte</li><li>eine <a href="${about}">Werkstatt</a>, die antwortet</li></ul><p><img src="${picture('banners/mill')}" alt="Die Leinenweberei"></p>`,
          },
        },
      },
    },
  },
  tab(
    {
      en: 'Which size is mine?',
      de: 'Welche Größe passt mir, wenn ich zwischen zwei Größen liege?',
    },
    {
      type: 'html',
      value: {
        en: `<table><tr><th>Size</th><th>Chest</th><th>Length</th></tr><tr><td>S</td><td>96 cm</td><td>68 cm</td></tr><tr><td>M</td><td>102 cm</td><td>70 cm</td></tr><tr><td>L</td><td>110 cm</td><td>72 cm</td></tr></table><p>Still unsure? <a href="mailto:hello@quenlo.test">Write to us</a>.</p>`,
        de: `<table><tr><th>Größe</th><th>Brust</th><th>Länge</th></tr><tr><td>S</td><td>96 cm</td><td>68 cm</td></tr><tr><td>M</td><td>102 cm</td><td>70 cm</td></tr><tr><td>L</td><td>110 cm</td><td>72 cm</td></tr></table><p>Noch unsicher? <a href="mailto:hello@quenlo.test">Schreib uns</a>.</p>`,
      },
    },
    { auto_expand: true },
    {
      type: 'text',
      value: {
        en: 'Between two sizes, take the larger one: linen falls close at first.',
        de: 'Zwischen zwei Größen nimm die größere: Leinen sitzt anfangs eng.',
      },
    },
  ),
  announcement(
    { en: 'New: stoneware from the kiln', de: 'Neu: Steingut frisch aus dem Ofen' },
    {
      animation: 'text_overflow_left',
      text_color: '#6B3520',
      background_color: '#F4E3D7',
      redirect_to: toCollection('kitchen'),
    },
  ),
  rating({ en: 'Rate Linden & Loft', de: 'Linden & Loft bewerten' }),
  rating(
    {
      en: 'Two minutes of your time help a small workshop more than any advertisement',
      de: 'Zwei Minuten deiner Zeit helfen einer kleinen Werkstatt mehr als jede Werbeanzeige',
    },
    { padding_horizontal: 24, padding_vertical: 20 },
  ),
];
