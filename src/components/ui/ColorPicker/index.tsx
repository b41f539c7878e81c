import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponent } from '@/utils/lazyComponent';

export interface ColorPickerProps {
  /** A colour text; white stands for one that can't be read. */
  value: string;
  /** Runs at the end of a drag or of an entry, with a text such as "#0b74e5". */
  onComplete: (color: string) => void;
}

/** Merchants choose colours, shoppers never do: the build of a merchant's own app, which names its shop, has no picker. */
const Picker =
  process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN && process.env.EXPO_PUBLIC_DEMO !== '1'
    ? undefined
    : lazyComponent(() => import('./Picker'));

/** What the picker takes, so that nothing jumps while it is loaded. */
const HEIGHT = 256;

/** A panel for brightness and saturation, sliders for hue and opacity, and a field for the text. */
export const ColorPicker = (props: ColorPickerProps) => (
  <Suspense fallback={<View style={{ height: HEIGHT }} />}>
    {Picker && <Picker {...props} />}
  </Suspense>
);
