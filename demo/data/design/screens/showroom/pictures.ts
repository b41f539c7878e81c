/*
 * Blocks that show pictures in different shapes: a square grid, a titled slider, round pictures, a
 * slider for several at once and a comparison of two. Most lists come from the shared `images`,
 * which takes an object with picture names as keys and the settings of each picture as values.
 * Where every picture needs a title of its own, `small` builds the entries one by one. The
 * showroom screen spreads the finished list among its blocks.
 */
import { heading, image, toCollection, toProduct, type Block, type Element } from '../../parts';
import { images, slidingDot } from '../../pieces';

/**
 * Asks `images` for a list of one picture, takes that first entry and adds a title to it, so
 * titled and untitled pictures get their common fields from the same place. `elements` comes after
 * the spread and replaces whatever the entry had under that key. The brackets around `name` make
 * its value the key: for 'products/oak-stool-detail' the object has just that one key.
 */
const small = (name: string, title: Element['settings'], redirect_to: string) => ({
  ...images({ [name]: { redirect_to } })[0],
  elements: { title: { settings: title } },
});

/**
 * A picture with `{}` brings no settings of its own, and so no link, while the linen one in the
 * second block says 'none' outright because `small` requires a target. Since names are object
 * keys, a picture can stand only once in each `images` call; a list with repeats would need
 * several calls. Titles may be one string for both languages, as 'Jute', or a pair. In the
 * comparison, each side holds its own picture and caption, so the two have to be swapped together.
 */
export const pictures: Block[] = [
  {
    type: 'square_image_grid',
    elements: {
      block_heading: heading({ title: { en: 'Four corners', de: 'Vier Ecken' } }),
      image_grid: {
        settings: {
          column: 2,
          gap: 8,
          ratio: 1,
          images: images({
            'products/stoneware-teapot-scene': { redirect_to: toProduct('stoneware-teapot') },
            'products/table-lamp-scene': { redirect_to: toProduct('table-lamp') },
            'products/linen-cushion-scene': { redirect_to: toProduct('linen-cushion') },
            'products/terracotta-pot-scene': {},
          }),
        },
      },
    },
  },
  {
    type: 'square_image_slider',
    elements: {
      block_heading: heading({ title: { en: 'By material', de: 'Nach Material' } }),
      image_carousel: {
        settings: {
          width: 132,
          gap: 12,
          pagination: true,
          images: [
            small('products/linen-shirt-detail', { value: 'Linen' }, 'none'),
            small(
              'products/wool-throw-detail',
              { value: { en: 'Wool', de: 'Wolle' } },
              toProduct('wool-throw'),
            ),
            small(
              'products/oak-stool-detail',
              { value: { en: 'Oak', de: 'Eiche' } },
              toProduct('oak-stool'),
            ),
            small(
              'products/ceramic-mug-detail',
              { value: { en: 'Stoneware', de: 'Steingut' } },
              toCollection('kitchen'),
            ),
            small('products/jute-rug-detail', { value: 'Jute' }, toProduct('jute-rug')),
          ],
        },
        elements: { text: { settings: { font_size: 14, font_weight: 600, margin_top: 6 } } },
      },
    },
  },
  {
    // round pictures without titles, and with settings kept as texts
    type: 'circle_image_slider',
    elements: {
      image_carousel: {
        settings: {
          width: '76',
          gap: '14',
          border_radius: '50%',
          images: images({
            'products/garden-lantern-black': {},
            'products/bud-vases': {},
            'products/weekender-tan': { redirect_to: toProduct('weekender') },
            'products/olive-soap': {},
            'products/wooden-blocks': {},
            'products/wall-clock-white': {},
          }),
        },
      },
    },
  },
  {
    type: 'advanced_image_slider',
    elements: {
      block_heading: heading({ title: { en: 'Three at a time', de: 'Immer zu dritt' } }),
      advanced_image: {
        settings: {
          gap: 6,
          images: images({
            'banners/pottery': {},
            'products/serving-bowl-scene': {},
            'products/tea-towel-scene': {},
            'banners/welcome': { redirect_to: toCollection('living') },
            'products/side-table-scene': {},
            'products/wool-throw-scene': {},
          }),
        },
        elements: { sliding_dot: slidingDot },
      },
    },
  },
  {
    type: 'image_compare',
    elements: {
      block_heading: heading({
        title: { en: 'One corner, two hours', de: 'Eine Ecke, zwei Stunden' },
        below: { en: 'Drag the line', de: 'Zieh an der Linie' },
      }),
      image_compare: {
        settings: { border_radius: 16 },
        elements: {
          before_image: {
            elements: {
              image: image('banners/room-by-day'),
              text: { settings: { value: { en: 'At noon', de: 'Am Mittag' } } },
            },
          },
          after_image: {
            elements: {
              image: image('banners/room-by-night'),
              text: { settings: { value: { en: 'At nine', de: 'Um neun' } } },
            },
          },
        },
      },
    },
  },
];
