import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';

interface AddToCartButtonProps {
  product: Product;
  settings?: DesignSettings;
  isAdding: boolean;
  onPress: () => void;
}

/** The button at the foot of a card, as wide as the card unless the design sets it to the end. */
export function AddToCartButton({
  product,
  settings = {},
  isAdding,
  onPress,
}: AddToCartButtonProps) {
  const { t } = useTranslation();
  const isAtEnd = settings.align_self === 'flex-end';
  const hasChoice = product.variants.nodes.length > 1;
  const title = t((hasChoice && settings.button_title_variants) || 'product:button_add_to_cart');
  return (
    <View style={isAtEnd && styles.end}>
      <Button
        title={title}
        accessibilityLabel={`${title}, ${product.title}`}
        variant={settings.type || undefined}
        fullWidth={!isAtEnd}
        disabled={!product.availableForSale}
        isLoading={isAdding}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ end: { alignSelf: 'flex-end' } });
