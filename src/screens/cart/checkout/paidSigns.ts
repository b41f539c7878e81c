/** Whether a checkout's page says that its cart is paid. Those of Shopify itself no longer run what would say so. */
export function isPaidMessage(message: string) {
  try {
    return Boolean(JSON.parse(message)?.checkout_completed);
  } catch {
    return false; // meant for somebody else
  }
}

/** Whether an address is that of the page after the payment. */
export const isThankYouPage = (address: string) =>
  /^[^?#]*\/checkouts\/[^?#]+\/thank[-_]you\/?(?:[?#]|$)/i.test(address);
