import { StyleSheet } from 'react-native';
import { TextElement } from '@/components/core/engine/TextElement';
import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import type { CartLine } from '@/services/cart/types';
import type { DesignElement } from '@/stores/branding';
import { linePrices } from './linePrices';

interface PriceProps {
  line: CartLine;
  /** The design's "price" or "discount_price". */
  element?: DesignElement;
}

/** What one piece costs. */
export function ShownPrice({ line, element }: PriceProps) {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency(line.merchandise.price.currencyCode);
  const { shown, percent } = linePrices(line);
  const price = formatCurrency(shown);
  return (
    <TextElement
      settings={element?.settings}
      useI18n={false}
      value={price}
      accessibilityLabel={percent > 0 ? t('product:price_now', { price }) : undefined}
      fontWeight={element?.settings?.font_weight || '700'}
    />
  );
}

/** What one piece cost before the line's discounts; nothing without any. */
export function FullPrice({
  line,
  element,
  colorVariant = 'secondary',
}: PriceProps & { colorVariant?: 'secondary' | 'tertiary' }) {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency(line.merchandise.price.currencyCode);
  const { full, percent } = linePrices(line);
  if (percent <= 0) return null;
  const price = formatCurrency(full);
  return (
    <TextElement
      settings={element?.settings}
      useI18n={false}
      value={price}
      accessibilityLabel={t('product:price_before', { price })}
      colorVariant={colorVariant}
      style={styles.struck}
    />
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
