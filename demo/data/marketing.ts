import { bareId } from '../storefront/globalId';

/** The running campaign. Its pop-up and its code are off, so that they do not stand in anybody's way. */
export const campaigns = [
  {
    id: 12,
    name: { en: 'Winter sale', de: 'Winter-Sale' },
    discount_code: '',
    end_date: '2030-01-31 23:59:59',
    in_app: {
      product_badge: {
        is_enabled: true,
        content: { en: 'Winter sale', de: 'Winter-Sale' },
        position: 'top-left',
        text_color: '#FFFFFF',
        background_color: '#A9583A',
        discount_detail: { products: [], collections: [bareId('Collection', 8)] },
      },
      discount_popup: {
        is_enabled: false,
        image_url: '',
        image_adjustment: 'cover',
        count_down_timer: true,
        highlight_color: '#A9583A',
        content: {
          en: 'Up to 30% off, while the cold lasts',
          de: 'Bis zu 30 % weniger, solange es kalt ist',
        },
        button_text: { en: 'See the sale', de: 'Zum Sale' },
      },
    },
  },
];

/** Whether and when the app asks how people like it. */
export const survey = {
  is_enabled: true,
  frequency: { checked: true, val: 1 },
  session_time: { checked: false, val: 10 },
  total_session_time: { checked: false, val: 60 },
  checkout_success: 1,
  order_fulfillment: 0,
  rating_style: 'face_emojis',
  collect_feedback: 1,
};
