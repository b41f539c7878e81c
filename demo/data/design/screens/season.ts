import { articles } from '../../articles';
import { countdown, images, reviews, rooms, slidingDot, socials } from '../pieces';
import {
  article,
  collection,
  heading,
  image,
  text,
  toCollection,
  toScreen,
  type Screen,
} from '../parts';
import { makers, season } from './ids';

/** A merchant's home at the height of the season, with twelve blocks. */
export const seasonScreen: Screen = {
  id: season,
  type: 'home',
  name: { en: 'Winter', de: 'Winter' },
  icon: 'home',
  settings: { block_padding_horizontal: 16, body_padding_vertical: 8 },
  blocks: [
    {
      type: 'banner_image',
      elements: {
        image: image('banners/room-by-night', {
          ratio: 0.9,
          border_radius: 20,
          redirect_to: toCollection('living'),
        }),
        block_heading: heading({
          above: { en: 'New for winter', de: 'Neu im Winter' },
          title: { en: 'It gets dark at four', de: 'Um vier wird es dunkel' },
          look: { font_size: 34, font_weight: 800 },
        }),
      },
    },
    {
      type: 'quick_navigation',
      elements: {
        list_navigation: {
          settings: {
            display_type: 'slider',
            width: 64,
            height: 64,
            border_radius: 32,
            gap: 12,
            navigations: rooms,
          },
        },
      },
    },
    {
      type: 'product_slider',
      category: 'products',
      elements: {
        block_heading: heading({ title: { en: 'Just arrived', de: 'Frisch da' } }),
        product_carousel: {
          settings: { collection_id: collection('new-in'), no_of_product: 10, gap: 12 },
        },
      },
    },
    {
      type: 'countdown',
      elements: {
        countdown_timer: countdown({
          en: 'The winter sale ends in',
          de: 'Der Wintersale endet in',
        }),
      },
    },
    {
      type: 'product_grid',
      category: 'products',
      elements: {
        block_heading: heading({
          title: { en: 'Last pieces', de: 'Letzte Stücke' },
          below: { en: 'Up to 30% off', de: 'Bis zu 30 % günstiger' },
        }),
        product_grid: {
          settings: {
            collection_id: collection('sale'),
            no_of_product: 4,
            column: 2,
            gap_horizontal: 12,
            gap_vertical: 20,
          },
        },
      },
    },
    {
      type: 'collection_grid',
      elements: {
        block_heading: heading({ title: { en: 'Room by room', de: 'Zimmer für Zimmer' } }),
        collection_grid: {
          settings: {
            collection_ids: ['living', 'kitchen', 'bed-bath', 'clothing'].map(collection),
            column: 2,
            gap: 12,
            padding_horizontal: 16,
          },
        },
      },
    },
    {
      type: 'shoppable_video_slider',
      elements: {
        block_heading: heading({ title: { en: 'Seen in the light', de: 'Bei Licht betrachtet' } }),
        shoppable_video_slider: {
          settings: { collection_id: collection('living'), show_product_timer: 1500 },
          elements: { video: { settings: { width: 220, ratio: '4/5', muted: true } } },
        },
      },
    },
    {
      type: 'banner_image_slider',
      elements: {
        image_slider: {
          settings: {
            ratio: 1.32,
            border_radius: 20,
            auto_slide: { enable: true, time: 6 },
            images: images({
              'banners/mill': { redirect_to: toScreen(makers) },
              'banners/timber': { redirect_to: toScreen(makers) },
              'banners/morning': { redirect_to: toCollection('kitchen') },
            }),
          },
          elements: { sliding_dot: slidingDot },
        },
        block_heading: heading({
          title: { en: 'Eleven workshops', de: 'Elf Werkstätten' },
          below: { en: 'And the people behind them', de: 'Und die Menschen dahinter' },
        }),
      },
    },
    {
      type: 'positive_reviews',
      elements: {
        block_heading: heading({ title: { en: 'Kind words', de: 'Liebe Worte' } }),
        list_positive_item: reviews,
      },
    },
    {
      type: 'blog_post',
      elements: {
        block_heading: heading({ title: { en: 'From the journal', de: 'Aus dem Journal' } }),
        list_articles: {
          settings: {
            display_type: 'advanced',
            article_ids: articles.map(({ handle }) => article(handle)).toReversed(),
          },
          elements: {
            blog_post_advanced: { settings: { columns: 2, gap: 12 } },
            image: { settings: { ratio: 1.5, image_adjustment: 'cover' } },
          },
        },
      },
    },
    {
      type: 'product_recently_viewed',
      elements: {
        block_heading: heading({ title: 'product:recently_viewed_title' }),
        product_recently_reviewed: { settings: { gap: 12 } },
      },
    },
    {
      type: 'social_channel',
      settings: { gap: 20 },
      elements: {
        text: text(
          { en: 'See you elsewhere', de: 'Man sieht sich' },
          { text_align: 'center', font_size: 14 },
        ),
        list_social: socials,
      },
    },
  ],
};
