import { StyleSheet } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface RemoveButtonProps {
  /** What it removes. */
  title: string;
  disabled: boolean;
  onPress: () => void;
}

export function RemoveButton({ title, disabled, onPress }: RemoveButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      aria-label={`${t('zudovod:button_remove')}: ${title}`}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name="trash-outline" size={24} color={disabled ? colors.gray500 : colors.gray800} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
