import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { ModalListItem } from '@/components/ui/ModalListItem';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { FilterItem } from './FilterItem';
import type { ListFilter } from './types';

interface FilterSheetProps {
  ref: Ref<BottomSheetRef>;
  filters: ListFilter[];
  headerLeft?: ReactNode;
  footer: ReactNode;
  /** In place of saying that there are none. */
  whileUnknown?: ReactNode;
}

const renderFilter = ({ item }: { item: ListFilter }) => <FilterItem {...item} />;
const idOf = ({ id }: ListFilter) => id;

function Band() {
  const { theme } = useTheme();
  return <View style={[styles.band, { backgroundColor: theme.divide_color }]} />;
}

/** All that a list can be narrowed by, and under it the button that does so. */
export function FilterSheet({ ref, filters, headerLeft, footer, whileUnknown }: FilterSheetProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { theme } = useTheme();
  return (
    <ModalListItem
      modalRef={ref}
      title={t('search_filter:filter')}
      headerLeft={headerLeft}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      data={filters}
      keyExtractor={idOf}
      renderItem={renderFilter}
      separator={Band}
      flatListProps={{
        ListEmptyComponent: (
          <View style={styles.none}>
            {whileUnknown ?? (
              <Typography textAlign="center" colorVariant="secondary">
                {t('search_filter:no_filters')}
              </Typography>
            )}
          </View>
        ),
      }}
      footerListComponent={
        <View
          style={[styles.footer, { borderColor: theme.divide_color, paddingBottom: bottom || 16 }]}
        >
          {footer}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  band: { height: 8, marginHorizontal: -16 },
  none: { paddingVertical: 48 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
  },
});
