/** Newer texts, with older ones that say nearly the same. */
const OLDER: Record<string, string> = {
  'cart_checkout:button_select_time': 'integrations:button_select_time',
  'cart_checkout:delivery_address': 'account:shipping_address',
  'cart_checkout:delivery_address_placeholder': 'account:address_placeholder',
  'cart_checkout:toast_no_items': 'cart_checkout:empty',
  'cart_checkout:toast_paid': 'storefront:ol_thankpage_title_with_login',
  'cart_checkout:when': 'integrations:select_delivery_time',
  'common:no_connection_hint': 'common:no_internet_message',
  'common:screen_failed_hint': 'common:no_internet_message',
  'home:post_detail': 'home:blog_details',
  'integrations:birthday_month': 'integrations:month',
  'integrations:birthday_year': 'integrations:year',
  'integrations:review_description_placeholder': 'integrations:content',
  'integrations:review_title_placeholder': 'integrations:review_title',
  'product:anonymous': 'home:customer_anonymous',
  'product:toast_product_not_available': 'product:product_not_available',
};
/** What went wrong, unless the text also names a way out. */
const FAULT =
  /^(?!notifications).*(_failed|:crash_title|:page_unreachable|:toast_no_answer|:try_later)$/;

/** What a language says for a text that its shop may not know yet. */
export function olderText(bundle: Record<string, Record<string, string>>, name: string) {
  const older = OLDER[name] ?? (FAULT.test(name) ? 'integrations:api_error' : '');
  const [namespace = '', key = ''] = older.split(':');
  return bundle[namespace]?.[key];
}
