import { ScrollView as PlatformScrollView, type ScrollViewProps } from 'react-native';
import type { Ref } from 'react';

/** The platform's scroll view without scroll bars. */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<PlatformScrollView> }) => (
  <PlatformScrollView
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
