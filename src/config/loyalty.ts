/** The words of the loyalty apps, as they send and expect them. */
export const LOYALTY_HISTORY_ACTION = {
  EARN: 'earn',
  REDEEM: 'redeem',
  EXPIRE: 'expire',
  REFUND: 'refund',
  DEDUCT: 'deduct',
  CHANGE: 'change',
} as const;

export const LOYALTY_HISTORY_EVENT = {
  REFERRED: 'referred',
  POS_AMOUNT: 'pos_amount',
  BONUS_POINT: 'bonus_point',
  REFUND_ORDER: 'refund_order',
  FREE_PRODUCT: 'free_product',
  FREE_SHIPPING: 'free_shipping',
  ADJUST_POINTS: 'adjust_points',
  SHARE_PRODUCT: 'share_product',
  POS_PERCENTAGE: 'pos_percentage',
  HAPPY_BIRTHDAY: 'happy_birthday',
  JOIN_INSTAGRAM: 'join_instagram',
  AMOUNT_DISCOUNT: 'amount_discount',
  ACHIEVE_NEW_TIER: 'achieve_new_tier',
  NO_ACTIVITY_TIME: 'no_activity_time',
  LOG_ORDER_STREAM: 'log_order_stream',
  COMPLETE_PROFILE: 'complete_profile',
  ALLOW_NOTIFICATION: 'allow_notification',
  SOCIAL_MEDIA_SHARE: 'social_media_share',
  PERCENTAGE_DISCOUNT: 'percentage_discount',
  WATCH_PRODUCT_VIDEO: 'watch_product_video',
  COMPLETE_ORDER_PAID: 'complete_order_paid',
  SUBSCRIBE_NEWSLETTER: 'subscribe_newsletter',
  LOG_HOLD_POS_DISCOUNT: 'log_hold_pos_discount',
  SOCIAL_MEDIA_SUBSCRIBE: 'social_media_subscribe',
  LOG_REMOVE_POS_DISCOUNT: 'log_remove_pos_discount',
  LOG_REDEEM_POS_DISCOUNT: 'log_redeem_pos_discount',
  CREATE_ACCOUNT_COMPLETE: 'create_account_complete',
  SOCIAL_MEDIA_LIKE_FOLLOW: 'social_media_like_follow',
  LOG_COMPLETE_POS_DISCOUNT: 'log_complete_pos_discount',
  COMPLETE_ORDER_FULFILLMENT: 'complete_order_fulfillment',
  REFUND_RETURN_POINT_REDEEMED: 'refund_return_point_redeemed',
} as const;

/** What a customer does to earn points. */
export const LOYALTY_EARNING_POINT_EVENT = {
  LIKE_X: 'like_x',
  LIKE_FB: 'like_fb',
  SHARE_X: 'share_x',
  RETWEET: 'retweet',
  SHARE_FB: 'share_fb',
  FOLLOW_X: 'follow_x',
  VISIT_FB: 'visit_fb',
  FOLLOW_FB: 'follow_fb',
  LIKE_TIKTOK: 'like_tiktok',
  SHARE_TIKTOK: 'share_tiktok',
  LEAVE_REVIEW: 'leave_review',
  FOLLOW_TIKTOK: 'follow_tiktok',
  LIKE_LINKEDIN: 'like_linkedin',
  SHARE_PRODUCT: 'share_product',
  JOIN_FB_GROUP: 'join_fb_group',
  JOIN_TELEGRAM: 'join_telegram',
  HAPPY_BIRTHDAY: 'happy_birthday',
  CREATE_ACCOUNT: 'create_account',
  LIKE_PINTEREST: 'like_pinterest',
  SHARE_LINKEDIN: 'share_linkedin',
  LIKE_INSTAGRAM: 'like_instagram',
  JOIN_INSTAGRAM: 'join_instagram',
  COMPLETE_ORDER: 'complete_order',
  SHARE_PINTEREST: 'share_pinterest',
  SHARE_INSTAGRAM: 'share_instagram',
  FOLLOW_LINKEDIN: 'follow_linkedin',
  FOLLOW_PINTEREST: 'follow_pinterest',
  COMPLETE_PROFILE: 'complete_profile',
  FOLLOW_INSTAGRAM: 'follow_instagram',
  SUBSCRIBE_YOUTUBE: 'subscribe_youtube',
  GOOGLE_MAPS_REVIEW: 'google_maps_review',
  WATCH_PRODUCT_VIDEO: 'watch_product_video',
  ENABLE_NOTIFICATION: 'enable_notification',
  SUBSCRIBE_NEWSLETTER: 'subscribe_newsletter',
} as const;

/** These open an address of the merchant's on a social network. */
export const LOYALTY_SOCIAL_ACTION: readonly string[] = [
  'like_fb',
  'like_x',
  'share_x',
  'retweet',
  'share_fb',
  'follow_x',
  'visit_fb',
  'follow_fb',
  'like_tiktok',
  'share_tiktok',
  'follow_tiktok',
  'join_telegram',
  'like_linkedin',
  'like_pinterest',
  'share_linkedin',
  'like_instagram',
  'join_instagram',
  'share_pinterest',
  'share_instagram',
  'follow_linkedin',
  'follow_pinterest',
  'follow_instagram',
  'subscribe_youtube',
  'join_fb_group',
];

/** The sections of the ways to earn, in their order. */
export const LOYALTY_EARNING_POINT_GROUP = {
  VIDEO: 'video',
  SOCIAL: 'social',
  PRODUCT: 'product',
  ACCOUNT: 'account',
  PROFILE: 'profile',
  PURCHASE: 'purchase',
  BIRTHDAY: 'birthday',
  NEWSLETTER: 'newsletter',
  NOTIFICATION: 'notification',
} as const;

/** The kinds of a completed earning. */
export const LOYALTY_EARNING_POINT_EVENT_TYPE = {
  VIDEO: 'video',
  SOCIAL: 'social',
  PRODUCT: 'product',
  PROFILE: 'profile',
  ACCOUNT: 'account',
  BIRTHDAY: 'birthday',
  PURCHASE: 'purchase',
  NEWSLETTER: 'newsletter',
  NOTIFICATION: 'notification',
} as const;

/** What a reward code is good for. */
export const LOYALTY_REWARD_TYPE_NAMES = {
  BONUS_POINT: 'bonus_point',
  STORE_CREDIT: 'store_credit',
  FREE_PRODUCT: 'free_product',
  FREE_SHIPPING: 'free_shipping',
  AMOUNT_DISCOUNT: 'amount_discount',
  PERCENTAGE_DISCOUNT: 'percentage_discount',
  POS_AMOUNT_DISCOUNT: 'pos_amount_discount',
  POS_PERCENTAGE_DISCOUNT: 'pos_percentage_discount',
  BONUS_POINT_PERCENTAGE: 'bonus_point_percentage',
} as const;

/** What points can be spent on. */
export const LOYALTY_REDEMPTION_TYPE_NAMES = {
  FREE_PRODUCT: 'free_product',
  STORE_CREDIT: 'store_credit',
  FREE_SHIPPING: 'free_shipping',
  AMOUNT_DISCOUNT: 'amount_discount',
  DISCOUNT_ALLOCATION: 'discountAllocation',
  POS_AMOUNT_DISCOUNT: 'pos_amount_discount',
  PERCENTAGE_DISCOUNT: 'percentage_discount',
  POS_PERCENTAGE_DISCOUNT: 'pos_percentage_discount',
} as const;

/** The rewards of referrals and tiers. */
export const LOYALTY_REFERRAL_REWARD_TYPE_NAMES = {
  BONUS_POINT: 'bonus_point',
  FREE_PRODUCT: 'free_product',
  FREE_SHIPPING: 'free_shipping',
  AMOUNT_DISCOUNT: 'amount_discount',
  POS_AMOUNT_DISCOUNT: 'pos_amount_discount',
  PERCENTAGE_DISCOUNT: 'percentage_discount',
  POS_PERCENTAGE_DISCOUNT: 'pos_percentage_discount',
} as const;

/** How a tier is reached: money makes its values amounts, all else makes them points. */
export const LOYALTY_TIER_SETTING_ENTRY_METHOD = {
  MONEY_SPENT: 'money_spent',
  POINT_EARNED: 'point_earned',
  POINT_EARNED_2: 'pointEarned',
} as const;

export const LOYALTY_REWARD_BENEFIT_TYPE = {
  PERCENTAGE: 'percentage',
  FIXED_AMOUNT: 'fixed_amount',
} as const;

/** The texts of reward cards and sheets. */
export const TRANSLATION_KEYS = {
  COPIED: 'storefront:copied',
  EXPIRATION: 'storefront:expiration',
  BUTTON_USE: 'storefront:button_use',
  FREE_SHIPPING: 'storefront:free_shipping',
  BUTTON_COPY_CODE: 'storefront:button_copy_code',
  AMOUNT_DISCOUNT_INCREMENT_SUBTITLE: 'storefront:txt_every_points',
  FREE_PRODUCT_SUBTITLE: 'storefront:redeem_detail_free_product_subtitle',
  PERCENTAGE_DISCOUNT: 'storefront:redeem_detail_percentage_discount_subtitle',
  AMOUNT_DISCOUNT_SUBTITLE: 'storefront:redeem_detail_amount_discount_subtitle',
  TOTALLY_FREE_PRODUCT_SUBTITLE: 'storefront:redeem_detail_free_product_full_subtitle',
} as const;
