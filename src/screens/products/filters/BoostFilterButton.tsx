import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import { useNarrowing } from '@/services/search/useNarrowing';
import { useProductFilterStore } from '@/stores/productFilter';
import { findPlugin, useShopInfoStore } from '@/stores/shopInfo';
import { useList } from '../listContext';
import { BarButton } from './BarButton';
import { FilterSheet } from './FilterSheet';
import { useFacets } from './useFacets';

/** What the shop or the list has decided already is not the shopper's to choose. */
function useDecided() {
  const { collectionId } = useParams('ProductsScreen');
  const hidesSoldOut = useShopInfoStore(({ shopInfo }) =>
    Boolean(findPlugin(shopInfo, 'out_of_stock_hiding')),
  );
  const { tempFilters, setProductTempFilters } = useProductFilterStore();
  const decided = [collectionId && 'collections', hidesSoldOut && 'stock_status'].filter(Boolean);
  const left = decided.find((id) => id && tempFilters[id]);
  const drop = useEffectEvent(() => {
    if (left) setProductTempFilters({ [left]: undefined });
  });
  useEffect(() => drop(), [left]);
  return (id: string) => decided.includes(id);
}

/** Opens the filters of the shop's search app. What is chosen there counts once it is applied. */
export function BoostFilterButton() {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const { facets, totalProducts } = useList();
  const { tempFilters, setProductFilters } = useProductFilterStore();
  const narrowing = useNarrowing();
  const isDecided = useDecided();
  const filters = useFacets(facets?.filter(({ optionId }) => !isDecided(optionId)));
  const count = Object.values(tempFilters).filter((chosen) => chosen?.length).length;

  const reset = () => {
    sheet.current?.dismiss();
    narrowing.reset();
  };
  const apply = () => {
    sheet.current?.dismiss();
    setProductFilters(tempFilters);
  };
  return (
    <>
      <BarButton
        name="sliders"
        size={18}
        title={t('product:filter') + (count ? `(${count})` : '')}
        disabled={!facets} // until the list has arrived nobody knows what can narrow it
        onPress={() => sheet.current?.show()}
      />
      <FilterSheet
        ref={sheet}
        filters={filters}
        headerLeft={
          <TouchableOpacity hitSlop={14} onPress={reset}>
            <Typography fontWeight={500}>{t('search_filter:button_reset')}</Typography>
          </TouchableOpacity>
        }
        footer={
          <>
            <Typography style={styles.count}>
              {totalProducts ? t('search_filter:total_products', { count: totalProducts }) : ''}
            </Typography>
            <Button width={150} title={t('search_filter:button_apply')} onPress={apply} />
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ count: { flex: 1 } });
