import { Apology } from '@/components/ui/Apology';
import { useTranslation } from '@/i18n/translator';

interface NoProductProps {
  /** The shop doesn't have it; else it could not be loaded. */
  isGone: boolean;
  onRetry: () => void;
}

/** In place of a product's page. */
export function NoProduct({ isGone, onRetry }: NoProductProps) {
  const { t } = useTranslation();
  return isGone ? (
    <Apology isTold message={t('product:product_not_available')} />
  ) : (
    <Apology message={t('product:product_failed')} onRetry={onRetry} />
  );
}
