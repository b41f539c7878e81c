import type { CartLineInput } from '@/services/cart/types';
import { decoded } from '@/utils/decoded';
import { addShopifyPrefix } from '@/utils/shopifyId';

/** What the shopper wants who follows a link of the chat. */
type InboxLink = { kind: 'add' | 'buy'; line: CartLineInput } | { kind: 'discount'; code: string };

/** The number at the beginning, as scripts read it; a link that names none means one piece. */
const countOf = (text: string) => Math.max(1, Number.parseInt(text, 10) || 1);
function lineLink(kind: 'add' | 'buy', variant: string, quantity: string): InboxLink | undefined {
  const merchandiseId = addShopifyPrefix(variant, { type: 'variant' });
  return merchandiseId ? { kind, line: { merchandiseId, quantity: countOf(quantity) } } : undefined;
}

/** Reads a link that the chat can't follow by itself, as it concerns the cart. Nothing for any other. */
export function readInboxLink(url: string): InboxLink | undefined {
  const [, path = '', query = ''] = /^([^?#]*)(?:\?([^#]*))?/.exec(url) ?? [];
  if (path.includes('cart/add')) {
    const wanted = new URLSearchParams(query);
    return lineLink('add', wanted.get('id') ?? '', wanted.get('quantity') ?? '');
  }
  // of several "variant:quantity" the first counts
  const [, variant = '', quantity = ''] = /\/cart\/(\d+):?([^,/]*)/.exec(path) ?? [];
  if (variant) return lineLink('buy', variant, quantity);
  const code = decoded(/\/discount\/([^/]+)/.exec(path)?.[1] ?? '');
  return code ? { kind: 'discount', code } : undefined;
}
