import { StyleSheet } from 'react-native';
import { CartItemTrashIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { trashOf, type LineProps } from './lineProps';

const RED = '#D93843';

export function TrashButton({
  cartLineItem,
  elements,
  onPressRemove,
  size = 20,
  disabled = false,
}: LineProps & { size?: number; disabled?: boolean }) {
  const { t } = useTranslation();
  const { title } = cartLineItem.merchandise.product;
  return (
    <TouchableOpacity
      accessibilityLabel={`${t('cart_checkout:button_remove')}, ${title}`}
      hitSlop={(44 - size) / 2}
      disabled={disabled}
      onPress={onPressRemove}
      style={disabled && styles.off}
    >
      <Icon
        size={size}
        xml={CartItemTrashIcon.replaceAll(RED, () => trashOf(elements).color || RED)}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ off: { opacity: 0.5 } });
