import { useTranslation } from '@/i18n/translator';
import { Icon } from './Icon';
import { TouchableOpacity } from './TouchableOpacity';

/** The cross of a header. Its touch area is 44 points, whatever is drawn. */
export function CloseButton({ size, onPress }: { size: number; onPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      aria-label={t('common:button_close')}
      hitSlop={(44 - size) / 2}
      onPress={() => onPress?.()}
    >
      <Icon name="close-outline" size={size} />
    </TouchableOpacity>
  );
}
