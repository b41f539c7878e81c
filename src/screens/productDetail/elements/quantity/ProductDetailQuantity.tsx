import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { QuantityComponent } from '@/components/product/purchase/QuantityComponent';
import { parseStyleSetting } from '@/theme/parseStyleSetting';

/** "Quantity" and its stepper, side by side or below each other. */
export default function ProductDetailQuantity({ settings, elements }: ElementProps) {
  return (
    <View
      style={[
        parseStyleSetting(settings),
        styles.square,
        settings?.type === 'inline' && styles.inline,
        settings?.type === 'column' && styles.column,
      ]}
    >
      <TextElement value="product:quantity" />
      <QuantityComponent {...elements?.quantity_selector} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: { borderRadius: 0 },
  inline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { alignItems: 'flex-start' },
});
