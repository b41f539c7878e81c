import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

const CartElement = {
  CartNote: 'cart_note',
  CartItems: 'cart_items',
  CartActions: 'cart_actions',
  CartEmpty: 'cart_empty',
} as const;

export const CartElementsList: RendererTable = {
  [CartElement.CartNote]: lazyElement(() => import('./note/CartNote')),
  [CartElement.CartItems]: lazyElement(() => import('./items/CartItems')),
  [CartElement.CartActions]: lazyElement(() => import('./actions/CartActions')),
  [CartElement.CartEmpty]: lazyElement(() => import('./empty/CartEmpty')),
};
