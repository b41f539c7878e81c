import { act, renderHook } from '@testing-library/react-native';
import { useProductFilterStore } from '@/stores/productFilter';
import { useProductFilter } from './useProductFilter';

test.each([
  ['one value takes the place of the other', 'single', ['red', 'blue'], ['blue']],
  ['a value chosen again is taken back', 'single', ['red', 'red'], []],
  [
    'several are kept in their order',
    'multiple',
    ['red', 'blue', 'green', 'blue'],
    ['red', 'green'],
  ],
])('%s', (_case, selectType, pressed, chosen) => {
  useProductFilterStore.setState({ filters: {}, tempFilters: { size: ['M'] } });
  const { result } = renderHook(useProductFilter);
  for (const value of pressed)
    act(() => result.current.onSelectedFilterItem('color', value, selectType));
  expect(useProductFilterStore.getState()).toMatchObject({
    tempFilters: { size: ['M'], color: chosen },
    filters: {}, // until they are applied
  });
  expect(result.current.isSelectedFilterItem('color', 'red')).toBe(chosen.includes('red'));
});
