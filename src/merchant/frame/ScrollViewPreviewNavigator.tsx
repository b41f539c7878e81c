import { memo, type ComponentProps, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyboardAware, KeyboardRoom } from '@/platform/KeyboardRoom';
import { HeaderPreviewNavigator } from './HeaderPreviewNavigator';
import { useHeaderTitle } from './useHeaderTitle';

interface ScrollViewPreviewNavigatorProps extends Omit<ScrollViewProps, 'style'> {
  ref?: ComponentProps<typeof Animated.ScrollView>['ref'];
  title?: string;
  description?: string;
  /** Makes both titles buttons. */
  titleActions?: () => void;
  /** Between title and content; `stickyHeaderIndices={[1]}` pins it. */
  contentHeaderComponent?: ReactNode;
  /** Of the scroll view's content. */
  style?: StyleProp<ViewStyle>;
  /** Of what wraps the children. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The page that every merchant's screen stands in: a large title that scrolls away into the header. */
export const ScrollViewPreviewNavigator = memo(function ScrollViewPreviewNavigator({
  ref,
  title,
  description,
  titleActions,
  contentHeaderComponent,
  style,
  containerStyle,
  children,
  ...props
}: ScrollViewPreviewNavigatorProps) {
  const { setHeaderHeight, scrollHandler } = useHeaderTitle(title, titleActions);
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardRoom>
      <Animated.ScrollView
        ref={ref}
        onScroll={scrollHandler}
        showsVerticalScrollIndicator={false}
        {...keyboardAware}
        contentContainerStyle={[styles.content, { paddingBottom: bottom || 24 }, style]}
        {...props}
      >
        <HeaderPreviewNavigator
          title={title}
          description={description}
          titleActions={titleActions}
          onHeaderHeight={setHeaderHeight}
        />
        {contentHeaderComponent ?? <View />}
        <View style={[styles.fill, containerStyle]}>{children}</View>
      </Animated.ScrollView>
    </KeyboardRoom>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  fill: { flex: 1 },
});
