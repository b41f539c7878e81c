import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Separator } from '@/components/ui/Separator';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { useTheme } from '@/theme/theme';
import { useList } from '../listContext';
import { BoostFilterButton } from './BoostFilterButton';
import { ShopifyFilterButton } from './ShopifyFilterButton';
import { SortButton } from './SortButton';

/** The bar above a list: its order, and beside it what narrows it. */
export function ShopifyFilter() {
  const { theme } = useTheme();
  const hasSearchApp = Boolean(useIntegrations().integrationByCategory('search_nav_filter'));
  const canSort = useList().sortKeyArray.length > 1;
  return (
    <HStack gap={8} style={styles.bar}>
      {canSort && <SortButton />}
      {canSort && (
        <Separator vertical height={20} opacity={0.3} backgroundColor={theme.header_icon_color} />
      )}
      {hasSearchApp ? <BoostFilterButton /> : <ShopifyFilterButton />}
    </HStack>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16 } });
