import type { Text } from '../../graphql/context';

interface Rule {
  id: number;
  event: string;
  group: string;
  title: Text;
  rewardValue: number;
  settings?: {
    urlSocial?: string;
    minDurationInSeconds?: number;
    amountSpent?: number;
  };
  /** The event that the history tells it by, and for social networks what was done there. */
  log: { event: string; title?: string };
  /** Gives its points once; "each" gives them once for each product. */
  often?: 'each' | 'always';
}

const social = (id: number, event: string, title: string, urlSocial: string, log: Rule['log']) => ({
  id,
  event,
  group: 'social',
  title,
  rewardValue: 50,
  settings: { urlSocial },
  log,
});

/** The ways to earn points. */
export const earningRules: Rule[] = [
  {
    id: 1,
    event: 'create_account',
    group: 'account',
    title: { en: 'Create an account', de: 'Konto anlegen' },
    rewardValue: 100,
    log: { event: 'create_account_complete' },
  },
  {
    id: 2,
    event: 'complete_order',
    group: 'purchase',
    title: { en: 'Place an order', de: 'Etwas bestellen' },
    rewardValue: 5,
    settings: { amountSpent: 1 },
    log: { event: 'complete_order_paid' },
  },
  {
    id: 3,
    event: 'complete_profile',
    group: 'profile',
    title: { en: 'Complete profile', de: 'Profil vervollständigen' },
    rewardValue: 50,
    log: { event: 'complete_profile' },
  },
  {
    id: 4,
    event: 'happy_birthday',
    group: 'birthday',
    title: { en: 'Happy birthday', de: 'Alles Gute zum Geburtstag' },
    rewardValue: 200,
    log: { event: 'happy_birthday' },
  },
  {
    id: 5,
    event: 'subscribe_newsletter',
    group: 'newsletter',
    title: { en: 'Subscribe for newsletter', de: 'Newsletter abonnieren' },
    rewardValue: 75,
    log: { event: 'subscribe_newsletter' },
  },
  {
    id: 6,
    event: 'enable_notification',
    group: 'notification',
    title: { en: 'Allow mobile notifications', de: 'Mitteilungen erlauben' },
    rewardValue: 60,
    log: { event: 'allow_mobile_notification' },
  },
  {
    id: 7,
    event: 'watch_product_video',
    group: 'video',
    title: { en: 'Watch a product video', de: 'Ein Produktvideo ansehen' },
    rewardValue: 20,
    settings: { minDurationInSeconds: 3 },
    log: { event: 'watch_product_video' },
    often: 'each',
  },
  {
    id: 8,
    event: 'leave_review',
    group: 'product',
    title: { en: 'Review a product', de: 'Ein Produkt bewerten' },
    rewardValue: 100,
    log: { event: 'leave_product_review' },
    often: 'each',
  },
  {
    id: 9,
    event: 'share_product',
    group: 'product',
    title: { en: 'Share product from app', de: 'Ein Produkt aus der App teilen' },
    rewardValue: 25,
    log: { event: 'share_product_from_mobile' },
    often: 'always',
  },
  social(10, 'follow_instagram', 'Follow on Instagram', 'https://www.instagram.com/linden.loft', {
    event: 'social_media_instagram',
    title: 'social_media_like_follow',
  }),
  social(11, 'share_fb', 'Share on Facebook', 'https://www.facebook.com/linden.loft', {
    event: 'social_media_facebook',
    title: 'social_media_share',
  }),
  social(12, 'join_fb_group', 'Join a Facebook group', 'https://www.facebook.com/groups/linden', {
    event: 'social_media_facebook',
    title: 'social_media_subscribe',
  }),
];
