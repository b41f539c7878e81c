import {
  Fragment,
  useImperativeHandle,
  type ComponentType,
  type ReactElement,
  type Ref,
} from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { keyboardAware, KeyboardRoom } from '@/platform/KeyboardRoom';
import { useScreenContext } from './ScreenProvider';
import { useKeepPlace } from './useKeepPlace';
import { useScrollViewScreen, type ScreenBodyProps } from './useScrollViewScreen';

interface ListScreenProps<Item>
  extends
    Omit<
      FlatListProps<Item>,
      'onLayout' | 'onScroll' | 'onScrollBeginDrag' | keyof ScreenBodyProps
    >,
    ScreenBodyProps {
  /** Keeps the focused field above the keyboard. */
  scrollViewKeyboard?: boolean;
  ListHeaderComponent?: ReactElement;
  ref?: Ref<FlatList<Item> | null>;
}

/** A block can be as expensive as a whole list of rows: they come one by one, and only those near the window stay. */
const forBlocks = { initialNumToRender: 5, maxToRenderPerBatch: 1, windowSize: 5 };

/** Makes a list the scrolling body of a screen. */
function createFlatListScreenComponent(List: ComponentType<never>) {
  const AnyList = List as ComponentType<Record<string, unknown>>;

  return function ListScreen<Item>({
    title,
    headerStyle,
    scrollViewKeyboard = false,
    ref,
    ...props
  }: ListScreenProps<Item>) {
    const { contentContainerStyle, onEndReached, onEndReachedThreshold } = props;
    const { ListHeaderComponent: header } = props;
    const [flatListRef] = useScreenContext((state) => state.flatListRef);
    useImperativeHandle<unknown, unknown>(ref, () => flatListRef.current);
    const { scrollHandler, headerTitle } = useScrollViewScreen({
      title,
      headerStyle,
      contentContainerStyle,
      onEndReached,
      onEndReachedThreshold,
    });
    const place = useKeepPlace(flatListRef, props.onContentSizeChange);
    const Room = scrollViewKeyboard ? KeyboardRoom : Fragment;
    return (
      <Room>
        <AnyList
          {...(scrollViewKeyboard && keyboardAware)}
          {...forBlocks}
          {...props}
          {...place}
          ref={flatListRef}
          onScroll={scrollHandler}
          scrollEventThrottle={16}
          ListHeaderComponent={
            headerTitle || header ? (
              <>
                {headerTitle}
                {header}
              </>
            ) : null
          }
        />
      </Room>
    );
  };
}

export const AnimatedFlatListScreen = createFlatListScreenComponent(AnimatedFlatList);
