import { gardenRange, gardenShelf } from '../data/garden';
import { hosts } from '../hosts';
import { shopNow } from '../shopNow';
import { collectionOf, collections, productOf, products } from './catalogue';

const plants = gardenRange.map(productOf);
const garden = { products: plants, collections: [collectionOf(gardenShelf, plants)] };

/** What the shop sells that the request under way is about. */
export const sold = () => (shopNow() === hosts.garden ? garden : { products, collections });
