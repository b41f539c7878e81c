/** What a merchant can let a link lead to. Each kind has a picker in `navigateToData`. */
export type LinkKind = 'screen' | 'collection_id' | 'product_id' | 'external_url';

/** For an entry of the side menu, in the order of the chips. */
export const navigateToSideMenuList: LinkKind[] = [
  'screen',
  'collection_id',
  'product_id',
  'external_url',
];

/** For a push notification. */
export const navigateToNotificationList: LinkKind[] = ['screen', 'product_id', 'collection_id'];

interface NavigateScreen {
  value: string;
  /** A text or its key. */
  title: string;
}

export const LOYALTY_SCREEN: NavigateScreen = {
  value: 'loyalty',
  title: 'zudovod_design:navigate_to_loyalty',
};

/** The screens that every shop has beside its own home screens. */
export const listNavigateScreen: NavigateScreen[] = [
  { value: 'collections', title: 'zudovod_design:navigate_to_collection_list' },
  { value: 'products', title: 'zudovod_design:navigate_to_product_list' },
  { value: 'account', title: 'zudovod_design:navigate_to_account' },
  { value: 'wishlist', title: 'zudovod_design:navigate_to_wishlist' },
  { value: 'cart', title: 'zudovod_design:navigate_to_cart' },
  { value: 'orders', title: 'zudovod_design:navigate_to_orders' },
  { value: 'notifications', title: 'navigation:notifications' },
];

/** What the side menu calls a screen; links made elsewhere may name more than the picker offers. */
export const sideMenuScreenList = new Map(
  [
    ...listNavigateScreen,
    LOYALTY_SCREEN,
    { value: 'collection', title: 'zudovod_design:navigate_to_collection' },
    { value: 'external_url', title: 'zudovod_design:navigate_to_external_link' },
  ].map(({ value, title }) => [value, title]),
);
