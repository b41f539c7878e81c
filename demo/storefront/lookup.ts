import { collections, products, type Collection, type Product, type Variant } from './catalogue';
import { warehouse } from './warehouse';

interface Named {
  id?: string | null;
  handle?: string | null;
}

const pick = <Item extends { id: string; handle: string }>(list: Item[], { id, handle }: Named) =>
  list.find((each) => (id ? each.id === id : each.handle === handle));

export const productBy = (named: Named): Product | undefined =>
  pick(products, named) ?? pick(warehouse().products, named);

export const collectionBy = (named: Named): Collection | undefined =>
  pick(collections, named) ?? pick([warehouse()], named);

const variantsOf = (list: Product[]) =>
  new Map(list.flatMap(({ variants }) => variants.map((variant) => [variant.id, variant])));
const ownVariants = variantsOf(products);
let stored: Map<string, Variant> | undefined;

export const variantById = (id: string) =>
  ownVariants.get(id) ?? (stored ??= variantsOf(warehouse().products)).get(id);
