import { useSearchProductStore } from './searchProduct';

test.each([
  ['a repeated text moves to the front', ['mug', 'tea', 'mug'], ['mug', 'tea']],
  ['only five are kept', ['a', 'b', 'c', 'd', 'e', 'f'], ['f', 'e', 'd', 'c', 'b']],
  ['capital letters make another text', ['mug', 'Mug'], ['Mug', 'mug']],
])('%s', (_case, typed, remembered) => {
  useSearchProductStore.setState({ searchList: [] });
  const { addSearchProduct, removeSearchProduct } = useSearchProductStore.getState();
  typed.forEach((text) => addSearchProduct(text));
  expect(useSearchProductStore.getState().searchList).toEqual(remembered);
  removeSearchProduct(remembered[0]!);
  expect(useSearchProductStore.getState().searchList).toEqual(remembered.slice(1));
});
