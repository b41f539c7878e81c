import { toDemo } from '@/platform/demo';
import type { DesignBlock, DesignScreen } from '@/stores/appDesign';

const picture = (name: string) => toDemo(`https://cdn.quenlo.test/products/${name}.webp?v=1`);

const heading = (title: string, sub_title = '') => ({
  elements: {
    title: { settings: { value: title, font_size: 20, font_weight: 600 } },
    sub_title: {
      settings: { value: sub_title, font_size: 13, font_weight: 400, type: 'secondary' },
    },
  },
});
const image = (name: string, settings: object = {}) => ({
  settings: { image_url: picture(name), ratio: '4/3', image_adjustment: 'cover', ...settings },
});

let id = 0;
const block = (type: string, part: Partial<DesignBlock>): DesignBlock => ({
  id: ++id,
  type,
  visibility: true,
  settings: { padding_horizontal: 16 },
  ...part,
});

const story = (name: string, title: string, text: string) =>
  block('image', {
    elements: {
      block_heading: heading(title),
      image: image(name, { redirect_to: 'screen=2' }),
      text: { settings: { value: text, type: 'secondary' } },
    },
  });

/** A home screen with all that goes wrong in real designs: unknown, faulty, hidden and late blocks. */
export const homeDesign: DesignScreen = {
  id: 1,
  type: 'home',
  name: 'Front page',
  default: true,
  settings: { elements: { block_heading: { elements: { view_all: { settings: {} } } } } },
  blocks: [
    block('image', {
      settings: {},
      elements: { image: image('linen-shirt-tan', { ratio: '1/1', border_radius: 0 }) },
    }),
    block('image', {
      elements: {
        block_heading: heading('New linen', 'Cut in Porto, washed soft'),
        text: { settings: { value: 'Shirts for warm days, in four earthy colours.' } },
      },
    }),
    block('from_next_year', { elements: { hologram: { settings: {} } } }),
    block('image', { elements: { image: null as never, text: [] as never } }),
    block('product_grid', {
      category: 'products',
      elements: {
        block_heading: heading('Kitchen favourites'),
        image: image('ceramic-mug-teal'),
        product_grid: { settings: { collection_id: 7 } },
      },
    }),
    block('image', {
      schedule: { time_to_show: { is_enabled: true, date: '2999-01-01', time: '00:00' } },
      elements: { text: { settings: { value: 'Shown in the next millennium' } } },
    }),
    story('wool-throw-sienna', 'Slow evenings', 'Throws woven from new wool.'),
    story('stoneware-vase-white', 'Thrown by hand', 'No two vases are alike.'),
    story('canvas-tote-olive', 'Carry on', 'Totes of heavy canvas, for the market and the beach.'),
    story('bath-towel-salmon', 'Soft on Sundays', 'Towels that drink.'),
    story('table-lamp-ivory', 'Light the corner', 'Lamps with linen shades.'),
    story('terracotta-pot', 'Something green', 'Pots that let roots breathe.'),
    story('soy-candle', 'Good night', 'Candles of soy wax burn for forty hours.'),
  ],
};
