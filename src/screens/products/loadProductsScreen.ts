import { ProductsElements } from './elements/ProductsElements';

/** The list's code with that of its cards: there is no list without them. */
export async function loadProductsScreen() {
  const [{ ProductScreenProvider }] = await Promise.all([
    import('./ProductScreenProvider'),
    ProductsElements.product_search_result?.load?.(),
  ]);
  return ProductScreenProvider;
}
