import { WishlistElementsList } from '@/screens/wishlist/elements/WishlistElementsList';
import { ContentElementsList } from './blocks/ContentElementsList';
import { registerElements, type RendererTable } from './engine/registry';

/** The renderers of all areas. Loading this file is what lets the engine draw. */
export const ElementsList: RendererTable = { ...ContentElementsList, ...WishlistElementsList };

registerElements(ElementsList);
