import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { minusIcon, plusIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { TextInput } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';
import type { DesignElement } from '@/stores/branding';
import { useTheme, type Theme } from '@/theme/theme';
import { useProductDetailStore } from '../productDetail/productDetailStore';
import { useProductDetail } from '../productDetail/useProductDetail';

const frame = (type: unknown, theme: Theme) => {
  if (type === 'button') return { borderRadius: theme.border_radius };
  if (type !== 'outline') return undefined;
  return {
    height: 40,
    borderWidth: 1,
    borderColor: theme.divide_color,
    borderRadius: theme.button_border_radius,
  };
};

/** How many of the product to buy: one more, one less, or typed. */
export function QuantityComponent({ settings, elements }: DesignElement) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { isSoldOut } = useProductDetail();
  const [quantity, set] = useProductDetailStore((state) => state.quantity);
  /** An emptied field stays empty while somebody types. */
  const [isEmpty, setEmpty] = useState(false);

  const type = (text: string) => {
    setEmpty(text === '');
    const typed = Number(text);
    if (typed >= 1) set({ quantity: typed });
  };
  const selector = elements?.selector?.settings;
  const look = elements?.quantity?.settings?.button_type;
  const step = (change: 1 | -1) => ({
    variant: selector?.button_type,
    showBackground: Boolean(selector?.background_opacity),
    style: [styles.step, selector?.button_border === false && styles.bare],
    onPress: () => set({ quantity: Math.max(1, quantity + change) }),
  });

  return (
    <HStack
      testID="quantity-container-button"
      gap={Number(settings?.gap) || 0}
      style={frame(settings?.button_type, theme)}
    >
      <Button
        testID="quantity-decrease-button"
        aria-label={`${t('product:quantity')} −1`}
        icon={minusIcon}
        disabled={quantity <= 1}
        {...step(-1)}
      />
      <View
        testID="quantity-input-container"
        style={[
          styles.field,
          { borderRadius: theme.border_radius },
          frame(look, theme),
          look === 'plain' && styles.narrow,
        ]}
      >
        <TextInput
          testID="quantity-input-button"
          accessibilityLabel={t('product:quantity')}
          type="number"
          maxLength={6}
          value={isEmpty ? '' : String(quantity)}
          onChangeValue={type}
          onBlur={() => setEmpty(false)}
          inputStyle={styles.frame}
          style={styles.number}
        />
      </View>
      <Button
        testID="quantity-increase-button"
        aria-label={`${t('product:quantity')} +1`}
        icon={plusIcon}
        disabled={isSoldOut}
        {...step(1)}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  step: { width: 40, paddingHorizontal: 8 },
  bare: { borderWidth: 0 },
  field: { width: 80, alignItems: 'center', justifyContent: 'center' },
  narrow: { width: 50 },
  frame: { width: '100%', borderWidth: 0, backgroundColor: 'transparent', paddingHorizontal: 4 },
  number: { textAlign: 'center' },
});
