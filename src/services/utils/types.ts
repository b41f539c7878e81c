import type { DesignBlock } from '@/stores/appDesign';

export interface FeatureHighlight {
  id: number | string;
  image?: string;
  sub_title?: string;
  article_link?: string;
}

export interface CloudSettings {
  optimize_image?: boolean;
  codepush_android_key?: string;
  codepush_ios_key?: string;
  codepush_url?: string;
}

interface Threshold {
  checked?: boolean;
  val?: number;
}
/** When shoppers are asked for their opinion; the survey reads further members. */
export interface SatisfactionFeedbackSettings {
  frequency?: Threshold;
  /** Minutes. */
  session_time?: Threshold;
  /** Minutes. */
  total_session_time?: Threshold;
  [member: string]: unknown;
}

/** Numeric product id to the address of its sticker. */
export type ProductStickerMap = Record<string, string | undefined>;

/** The card that advertises a campaign; it shows what it has. */
export interface DiscountPopup {
  is_enabled?: boolean;
  image_url?: string;
  image_adjustment?: 'cover' | 'contain' | 'stretch' | 'center';
  count_down_timer?: boolean;
  /** Six hexadecimal digits. */
  highlight_color?: string;
  content?: string;
  button_text?: string;
}

export interface Campaign {
  id: number;
  name?: string;
  /** In UTC. */
  end_date?: string;
  in_app?: {
    hero_banner?: DesignBlock;
    announcement?: DesignBlock;
    // oxlint-disable-next-line typescript/no-explicit-any -- the product area reads it in its own terms
    product_badge?: any;
    discount_popup?: DiscountPopup;
    [member: string]: unknown;
  };
  [member: string]: unknown;
}

/** A country that the shop sells to. */
export interface MarketRegion {
  code: string;
  name: string;
  currency: { currencyCode: string };
}

export interface MarketSettings {
  markets?: { regions?: MarketRegion[] }[];
  backup_region?: { code: string } | null;
}

export interface HeadlessTokens {
  access_token: string;
  refresh_token: string;
  id_token: string;
}
