import { AccountElementsList } from '@/screens/account/elements/AccountElementsList';
import { CartElementsList } from '@/screens/cart/elements/CartElementsList';
import { LoyaltyElementsList } from '@/screens/loyalty/elements/LoyaltyElementsList';
import { ProductDetailElementsList } from '@/screens/productDetail/elements/ProductDetailElementsList';
import { ProductsElements } from '@/screens/products/elements/ProductsElements';
import { SearchProductElements } from '@/screens/searchProduct/elements/SearchProductElements';
import { WishlistElementsList } from '@/screens/wishlist/elements/WishlistElementsList';
import { GiftElementsList } from '@/components/integrations/gift/GiftElementsList';
import { ContentElementsList } from '@/components/core/blocks/ContentElementsList';
import { registerElements, type RendererTable } from '@/components/core/engine/registry';

/** The renderers of all areas. Loading this file is what lets the engine draw. */
export const ElementsList: RendererTable = {
  ...ContentElementsList,
  ...ProductDetailElementsList,
  ...CartElementsList,
  ...ProductsElements,
  ...SearchProductElements,
  ...WishlistElementsList,
  ...AccountElementsList,
  ...LoyaltyElementsList,
  ...GiftElementsList,
};

registerElements(ElementsList);
