import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Apology } from '@/components/ui/Apology';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import type { ShopifyFilterSelection } from '@/services/search/types';
import { useTheme } from '@/theme/theme';
import { useList } from '../listContext';
import { FilterSheet } from './FilterSheet';
import { useShopifyFilters } from './useShopifyFilters';

/** Opens Shopify's own filters of the collection. What is chosen there counts once it is applied. */
export function FilterIcon() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { shopifyFilters: applied = {} } = useParams('ProductsScreen');
  const { setParams } = useNavigation<NavigationProp<Record<string, object>>>();
  const sheet = useRef<BottomSheetRef>(null);
  const [selection, select] = useState<ShopifyFilterSelection>(applied);
  const { shopifyFilters, isLoading, hasFailed, retry } = useList();
  const filters = useShopifyFilters(shopifyFilters, selection, select);
  const count = Object.values(applied).filter((values) => Object.keys(values).length > 0).length;

  return (
    <>
      <TouchableOpacity
        aria-label={[t('search_filter:filter'), count].filter(Boolean).join(', ')}
        hitSlop={13}
        onPress={() => {
          select(applied);
          sheet.current?.show();
        }}
      >
        <Icon name="sliders" size={18} color={theme.header_icon_color} badge={count} />
      </TouchableOpacity>
      <FilterSheet
        ref={sheet}
        filters={filters}
        whileUnknown={
          hasFailed ? (
            <Apology onRetry={retry} />
          ) : isLoading ? (
            <ActivityIndicator color={theme.text} />
          ) : undefined
        }
        footer={
          <>
            <View style={styles.half}>
              <Button
                fullWidth
                variant="secondary"
                title={t('search_filter:button_reset')}
                onPress={() => select({})}
              />
            </View>
            <View style={styles.half}>
              <Button
                fullWidth
                title={t('search_filter:button_apply')}
                onPress={() => {
                  sheet.current?.dismiss();
                  setParams({ shopifyFilters: selection });
                }}
              />
            </View>
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ half: { flex: 1 } });
