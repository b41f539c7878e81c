import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useRef } from 'react';
import { sortIcon } from '@/components/assets/icons';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { ItemSelected } from '@/components/ui/ItemSelected';
import { ModalListItem } from '@/components/ui/ModalListItem';
import { useTranslation } from '@/i18n/translator';
import { findSort, formatSortId } from '@/services/search/sorts';
import type { SortOption } from '@/services/search/types';
import { useList } from '../listContext';
import { BarButton } from './BarButton';

/** Shows the order of the list; a press opens a sheet with the others. */
export function SortButton() {
  const { t } = useTranslation();
  const { setParams } = useNavigation<NavigationProp<Record<string, object>>>();
  const sheet = useRef<BottomSheetRef>(null);
  const { sortKeyArray, sortKey, sortOrder, ...list } = useList();

  // What nobody chose is the merchant's own order of the collection.
  const { sortOrder: shelfOrder } = list.collectionDetail ?? {};
  const usual = list.collectionId
    ? shelfOrder && list.collectionSort[shelfOrder]
    : list.defaultSort;
  const current = findSort(sortKeyArray, {
    sortKey: sortKey ?? usual?.sortKey,
    sortOrder: sortOrder ?? usual?.sortOrder,
  });

  const titleOf = ({ display }: SortOption) =>
    display.map((key) => t(`search_filter:${key}`)).join(' ');
  const choose = (option: SortOption) => {
    sheet.current?.dismiss();
    setParams({ sortKey: option.sortKey, sortOrder: option.sortOrder });
  };
  const title = current && titleOf(current);

  return (
    <>
      <BarButton
        xml={sortIcon}
        title={title ?? t('product:sort')}
        accessibilityLabel={[t('product:sort'), title].filter(Boolean).join(': ')}
        onPress={() => sheet.current?.show()}
      />
      <ModalListItem
        isChoice
        modalRef={sheet}
        title={t('product:sort')}
        data={sortKeyArray}
        keyExtractor={formatSortId}
        renderItem={({ item }) => (
          <ItemSelected
            id={formatSortId(item)}
            title={titleOf(item)}
            isActive={item === current}
            onSelected={() => choose(item)}
          />
        )}
      />
    </>
  );
}
