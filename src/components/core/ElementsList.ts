import { CartElementsList } from '@/screens/cart/elements/CartElementsList';
import { ProductDetailElementsList } from '@/screens/productDetail/elements/ProductDetailElementsList';
import { ProductsElements } from '@/screens/products/elements/ProductsElements';
import { WishlistElementsList } from '@/screens/wishlist/elements/WishlistElementsList';
import { ContentElementsList } from './blocks/ContentElementsList';
import { registerElements, type RendererTable } from './engine/registry';

/** The renderers of all areas. Loading this file is what lets the engine draw. */
export const ElementsList: RendererTable = {
  ...ContentElementsList,
  ...ProductDetailElementsList,
  ...CartElementsList,
  ...ProductsElements,
  ...WishlistElementsList,
};

registerElements(ElementsList);
