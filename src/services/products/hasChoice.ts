import { DEFAULT_VARIANT_TITLE } from '@/config/constants';
import type { Product } from './types';

/** Shopify gives a product without options one variant of a fixed name. */
export const hasChoice = ({ variants: { nodes } }: Product) =>
  nodes.length > 1 || nodes[0]?.title !== DEFAULT_VARIANT_TITLE;
