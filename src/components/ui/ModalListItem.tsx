import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { Fragment, type ComponentProps, type ComponentType, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import type { FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, type BottomSheetProps, type BottomSheetRef } from './BottomSheet';

type ListProps<Item> = Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'>;

interface ModalListItemProps<Item>
  extends ListProps<Item>, Omit<BottomSheetProps, 'children' | 'ref'> {
  /** For a list of radio buttons: in a browser the arrow keys lead from one to the next. */
  isChoice?: boolean;
  /** Drawn between two items. */
  separator?: ComponentType;
  flatListProps?: Partial<ComponentProps<typeof BottomSheetFlatList<Item>>>;
  /** Wraps header, list and footer, for instance with a context: those of the screen end at the sheet. */
  WrapperListComponent?: ComponentType<{ children?: ReactNode }>;
  headerListComponent?: ReactNode;
  footerListComponent?: ReactNode;
  modalRef?: Ref<BottomSheetRef>;
}

/** A sheet with a list in it, as tall as its items as long as the page still shows. */
export function ModalListItem<Item>({
  data,
  renderItem,
  keyExtractor,
  isChoice = false,
  separator,
  flatListProps,
  WrapperListComponent = Fragment,
  headerListComponent,
  footerListComponent,
  modalRef,
  ...props
}: ModalListItemProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={modalRef} snapPoints={[]} hasScroller enableDynamicSizing {...props}>
      <WrapperListComponent>
        {headerListComponent}
        <BottomSheetFlatList
          data={data}
          role={isChoice ? 'radiogroup' : undefined}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          ItemSeparatorComponent={separator}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.list, { paddingBottom: bottom || 16 }]}
          {...flatListProps}
        />
        {footerListComponent}
      </WrapperListComponent>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } });
