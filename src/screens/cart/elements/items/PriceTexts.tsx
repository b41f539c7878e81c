import { StyleSheet } from 'react-native';
import { TextElement } from '@/components/core/engine/TextElement';
import { useCurrency } from '@/i18n/money';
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
  const { formatCurrency } = useCurrency(line.merchandise.price.currencyCode);
  return (
    <TextElement
      settings={element?.settings}
      useI18n={false}
      value={formatCurrency(linePrices(line).shown)}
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
  const { formatCurrency } = useCurrency(line.merchandise.price.currencyCode);
  const { full, percent } = linePrices(line);
  if (percent <= 0) return null;
  return (
    <TextElement
      settings={element?.settings}
      useI18n={false}
      value={formatCurrency(full)}
      colorVariant={colorVariant}
      style={styles.struck}
    />
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
