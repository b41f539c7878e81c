import NiceModal from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { QuantityPickerSheet, type QuantityOption } from './QuantityPickerSheet';

interface QuantityButtonProps {
  quantity?: number;
  /** Offers "Remove" too, which is a quantity of 0. */
  allowRemove?: boolean;
  onChangeQuantity: (quantity: number) => void;
}

/** Shows a quantity; a press opens a sheet to choose another one. */
export function QuantityButton({
  quantity = 1,
  allowRemove = false,
  onChangeQuantity,
}: QuantityButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  /** What was picked shows until the owner's own quantity changes. */
  const [picked, setPicked] = useState({ quantity, shown: quantity });
  if (picked.quantity !== quantity) setPicked({ quantity, shown: quantity });
  const { shown } = picked;

  const choose = async () => {
    const numbers = Array.from({ length: Math.max(quantity, 10) }, (_, index) => index + 1);
    const data: QuantityOption[] = [
      ...(allowRemove ? [{ label: t('common:button_remove'), value: 0 }] : []),
      ...numbers.map((value) => ({ label: String(value), value })),
    ];
    const value: number = await NiceModal.show(QuantityPickerSheet, { selectedValue: shown, data });
    if (value !== 0) setPicked({ quantity, shown: value });
    onChangeQuantity(value);
  };

  return (
    <TouchableOpacity hitSlop={8} onPress={choose} style={styles.button}>
      <HStack>
        <Typography>
          {t('product:quantity')} <Typography fontWeight={600}>{shown}</Typography>
        </Typography>
        <Icon name="chevron-down-outline" size={20} color={theme.text} />
      </HStack>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', minHeight: 28, justifyContent: 'center' },
});
