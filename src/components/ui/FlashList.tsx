import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { Suspense, type ComponentType, type Ref } from 'react';
import { lazyComponent } from '@/utils/lazyComponent';

type Props<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

const List = lazyComponent(async () => {
  const library = await import('@shopify/flash-list');
  return { default: library.FlashList as ComponentType<Props<never>> };
});

/** A list that reuses its rows and measures them itself, for very long lists of similar rows. */
export const FlashList = <Item,>(props: Props<Item>) => (
  <Suspense>
    <List
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...(props as Props<never>)}
    />
  </Suspense>
);
