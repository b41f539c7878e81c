import { isFromGiftApp } from '@/services/integrations/kelvo/kelvoTag';
import { getCartData } from './cartCache';

/** By cart and variant: gifts that people have taken out. They stay out: beside a better code they cost money. */
const refused = new Set<string>();

export function refuseGifts(cartId: string, lineIds: string[]) {
  for (const line of getCartData(cartId)?.lines.nodes ?? [])
    if (lineIds.includes(line.id) && isFromGiftApp(line)) refused.add(cartId + line.merchandise.id);
}

/** Tells of a variant whether it was taken out of that cart. What is not due there any more can be earned anew. */
export function refusedIn(cartId: string, due: string[]) {
  const names = due.map((id) => cartId + id);
  for (const name of refused) if (!names.includes(name)) refused.delete(name);
  return (id: string) => refused.has(cartId + id);
}
