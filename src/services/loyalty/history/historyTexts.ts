/** The texts of the points history, by the codes that the loyalty apps send. */
export const TRANSLATIONS = {
  EARN_FROM: 'storefront:earn_from',
  REDEEM_FOR: 'storefront:redeem_for',
  LOG_REWARD: 'storefront:log_reward',
  DAILY_LOGIN: 'integrations:log_daily_app_login',
  APP_DISCOUNT: 'storefront:redeem_app_only_discount',
  NEW_TIER: 'storefront:log_achieve_new_tier',
  CHANGE_TIER: 'storefront:change_tier_to',
  SPIN_WHEEL: 'storefront:log_spin_wheel_reward',
  ORDER_STREAK: 'integrations:winning_streak_game_history',
  REMOVE_POS: 'storefront:remove_pos_discount',
  STORE_CREDIT: 'storefront:store_credit',
} as const;

type Table = Partial<Record<string, string>>;

export const EVENT_TITLES: Table = {
  store_credit: 'storefront:redeem_store_credit',
  free_shipping: 'storefront:redeem_free_shipping',
  free_product: 'storefront:redeem_free_products',
  amount_discount: 'storefront:redeem_discount_amount',
  percentage_discount: 'storefront:redeem_discount_percentage',
  pos_amount: 'storefront:redeem_pos_discount',
  create_account_complete: 'storefront:create_an_account',
  complete_profile: 'storefront:complete_profile',
  happy_birthday: 'storefront:happy_birthday',
  subscribe_newsletter: 'storefront:subscribe_to_newsletter',
  complete_order_paid: 'storefront:complete_an_order',
  complete_order_fulfillment: 'storefront:complete_an_order',
  refund_order: 'storefront:order_refunded',
  refund_return_point_redeemed: 'storefront:code_refunded_order',
  log_point_expiration: 'storefront:log_point_expiration',
  certain_period: 'storefront:point_expiration',
  adjust_points: 'storefront:adjusted_by_admin',
  share_product_from_mobile: 'storefront:share_product_from_mobile',
  allow_mobile_notification: 'storefront:allow_mobile_notifications',
  watch_product_video: 'storefront:watch_product_video',
  leave_product_review: 'storefront:log_leave_product_review',
  referred: 'storefront:referred_by_friend',
  referring: 'storefront:refer_new_friend',
  admin_change_vip_tier: 'storefront:admin_change_vip_tier',
  change_vip_tier: 'storefront:change_tier_to',
};

/** Discounts at the shop's till, by the log's name. */
export const POS_TITLES: Table = {
  log_complete_pos_discount: 'storefront:log_complete_pos_discount',
  log_redeem_pos_discount: 'storefront:log_redeem_pos_discount',
  log_hold_pos_discount: 'storefront:log_hold_pos_discount',
  log_remove_pos_discount: 'storefront:log_remove_pos_discount',
};

/** What the games gave, by the log's name. */
export const SPECIAL_CASES: Table = {
  daily_app_login: TRANSLATIONS.DAILY_LOGIN,
  log_daily_app_login: TRANSLATIONS.DAILY_LOGIN,
  log_spin_wheel_reward: TRANSLATIONS.SPIN_WHEEL,
  log_order_streak: TRANSLATIONS.ORDER_STREAK,
};

export const SOCIAL_MEDIA_TITLES: Table = {
  social_media_like_follow: 'storefront:like_on_social_media',
  social_media_share: 'storefront:share_on_social_media',
  social_media_subscribe: 'storefront:subscribe_on_social_media',
};

/** The networks, by the event's name. */
export const LIST_SOCIALS: Table = {
  social_media_x: 'X',
  social_media_facebook: 'Facebook',
  social_media_tiktok: 'TikTok',
  social_media_youtube: 'YouTube',
  social_media_linkedin: 'LinkedIn',
  social_media_pinterest: 'Pinterest',
  social_media_instagram: 'Instagram',
};

export const ORDER_EVENTS = ['complete_order_paid', 'complete_order_fulfillment'];
export const REWARD_EVENTS = ['log_daily_app_login', 'log_spin_wheel_reward', 'log_order_streak'];
