import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { sortIcon } from '@/components/assets/icons';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { Icon } from '@/components/ui/Icon';
import { ItemSelected } from '@/components/ui/ItemSelected';
import { ModalListItem } from '@/components/ui/ModalListItem';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { findSort, formatSortId } from '@/services/search/sorts';
import type { SortOption } from '@/services/search/types';
import { useProducts } from '@/services/search/useProducts';
import { useTheme } from '@/theme/theme';

/** Shows the order of the list; a press opens a sheet with the others. */
export function SortButton() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { setParams } = useNavigation<NavigationProp<Record<string, object>>>();
  const sheet = useRef<BottomSheetRef>(null);
  const { sortKeyArray, sortKey, sortOrder, ...list } = useProducts();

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
  const color = theme.header_icon_color;
  const title = current && titleOf(current);

  return (
    <>
      <TouchableOpacity
        accessibilityLabel={[t('product:sort'), title].filter(Boolean).join(': ')}
        onPress={() => sheet.current?.show()}
        style={styles.button}
      >
        <Icon xml={sortIcon} color={color} />
        <Typography numberOfLines={1} color={color} style={styles.title}>
          {title ?? t('product:sort')}
        </Typography>
      </TouchableOpacity>
      <ModalListItem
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

const styles = StyleSheet.create({
  button: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1 },
});
