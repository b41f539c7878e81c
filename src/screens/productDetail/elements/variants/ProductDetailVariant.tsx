import { StyleSheet, View } from 'react-native';
import { BlockHeading } from '@/components/core/blocks/blockHeading/BlockHeading';
import type { ElementProps } from '@/components/core/engine/registry';
import { sideOf } from '@/components/product/Arranged';
import { HStack } from '@/components/ui/HStack';
import { Separator } from '@/components/ui/Separator';
import { Typography } from '@/components/ui/Typography';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { useTheme } from '@/theme/theme';
import { VariantApps } from '../../ProductApps';
import { ProductDetailSwatches } from '../swatches/ProductDetailSwatches';
import { BackInStockLink } from './BackInStockLink';
import { OptionComponent } from './OptionComponent';
import type { SelectorOption } from './optionRows';
import { useOptionRows } from './useOptionRows';
import { useVariantMatch } from './useVariantMatch';

/** "(3 size, 2 color)" */
const countsOf = (rows: SelectorOption[]) =>
  `(${rows.map(({ name, values }) => `${values.length} ${name.toLowerCase()}`).join(', ')})`;

/** The choice of a variant, option by option. */
export default function ProductDetailVariant({ settings = {}, elements = {} }: ElementProps) {
  const { theme } = useTheme();
  const rows = useOptionRows();
  useVariantMatch();
  const swatchApp = useIntegrations().integrationByCategory('product_variant')?.app_code;
  const gap = Number(settings.gap) || 0;

  return (
    <View style={{ gap: Number(settings.gap ?? 8) }}>
      {elements.block_heading ? (
        <HStack
          style={[styles.heading, { borderBottomColor: theme.divide_color, paddingBottom: gap }]}
        >
          <BlockHeading {...elements.block_heading} />
          {settings.show_value_on_heading && rows.length > 0 ? (
            <Typography colorVariant="secondary">{countsOf(rows)}</Typography>
          ) : null}
        </HStack>
      ) : null}
      <VariantApps />
      {swatchApp === 'platmart_color_swatches' ? <ProductDetailSwatches /> : null}
      <View style={{ alignItems: sideOf(settings.align), gap: settings.show_divider ? 0 : gap }}>
        {rows.map((row, index) => (
          <View key={row.id} style={styles.row}>
            {settings.show_divider && index > 0 ? <Separator marginVertical={gap} /> : null}
            <OptionComponent {...row} settings={settings} elements={elements} />
          </View>
        ))}
      </View>
      <BackInStockLink />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { borderBottomWidth: 1 },
  row: { width: '100%' },
});
