import { TextElement, type TextElementProps } from '@/components/core/engine/TextElement';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { productItemStyles } from './productItemStyles';

interface PriceTextProps extends Pick<TextElementProps, 'settings' | 'lineHeight'> {
  /** Written for people. */
  price: string;
}

/** What a product costs. Beside an earlier price it is called so: nobody hears which one is struck through. */
export function PriceNow({ price, isLowered, ...text }: PriceTextProps & { isLowered: boolean }) {
  const { t } = useTranslation();
  return (
    <TextElement
      {...text}
      value={price}
      useI18n={false}
      accessibilityLabel={isLowered ? t('product:price_now', { price }) : undefined}
    />
  );
}

/** What it cost before. */
export function PriceBefore({ price, ...text }: PriceTextProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <TextElement
      {...text}
      value={price}
      useI18n={false}
      accessibilityLabel={t('product:price_before', { price })}
      style={[productItemStyles.productComparePrice, { color: theme.tertiary_text_color }]}
    />
  );
}
