/** Texts that shops may not know yet, with older ones that say the same, or nearly so. */
const OLDER: Record<string, string> = {
  'account:search_list': 'product:pagename_search',
  'account:size': 'product:size_variant_options',
  'cart_checkout:button_done': 'demoapp:button_done',
  'cart_checkout:button_select_time': 'integrations:button_select_time',
  'cart_checkout:delivery_address': 'account:shipping_address',
  'cart_checkout:delivery_address_placeholder': 'account:address_placeholder',
  'cart_checkout:toast_no_items': 'cart_checkout:empty',
  'cart_checkout:toast_paid': 'storefront:ol_thankpage_title_with_login',
  'cart_checkout:when': 'integrations:select_delivery_time',
  'common:button_back': 'demoapp:button_back',
  'common:button_try_again': 'common:retry',
  'common:no_connection_hint': 'common:no_internet_message',
  'common:screen_failed_hint': 'common:no_internet_message',
  'demoapp:preview_actions': 'demoapp:actions',
  'home:post_detail': 'home:blog_details',
  'integrations:birthday_day': 'integrations:login_day',
  'integrations:birthday_month': 'integrations:month',
  'integrations:birthday_year': 'integrations:year',
  'integrations:chat_learn_more': 'demoapp:button_learn_more',
  'integrations:chat_reset': 'product:button_reset',
  'integrations:chat_send': 'integrations:button_send',
  'integrations:review_description_placeholder': 'integrations:content',
  'integrations:review_title_placeholder': 'integrations:review_title',
  'product:anonymous': 'home:customer_anonymous',
  'product:button_share': 'storefront:button_share',
  'product:toast_product_not_available': 'product:product_not_available',
};
/** What went wrong, unless the text also names a way out. */
const FAULT =
  /^(?!notifications|.*(code|copy)_failed).*(_failed|:crash_title|:page_unreachable|:toast_no_answer|:try_later)$/;

/** What a language says for a text that its shop may not know yet. */
export function olderText(bundle: Record<string, Record<string, string>>, name: string) {
  const older = OLDER[name] ?? (FAULT.test(name) ? 'integrations:api_error' : '');
  const [namespace = '', key = ''] = older.split(':');
  return bundle[namespace]?.[key];
}
