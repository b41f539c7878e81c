import { DEFAULT_VARIANT_TITLE } from '@/config/constants';
import type { SelectedOption } from '@/services/products/types';

/** A bundle app reads its choices from the cart's line, one by one and all together. */
export function bundleAttributes(options: SelectedOption[]) {
  const chosen = options.filter(({ value }) => value !== DEFAULT_VARIANT_TITLE);
  return [
    ...chosen.map(({ name, value }) => ({ key: name, value })),
    { key: '_bundle_selection', value: chosen.map(({ value }) => value).join(' <> ') },
  ];
}
