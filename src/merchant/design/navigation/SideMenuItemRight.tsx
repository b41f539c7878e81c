import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { editIconV2 } from '../../icons';
import { RemoveButton } from './RemoveButton';

interface SideMenuItemRightProps {
  title: string;
  disabled: boolean;
  isRemovable: boolean;
  onEdit: () => void;
  onRemove: () => void;
}

/** What can be done with an entry of the side menu. */
export function SideMenuItemRight({
  title,
  disabled,
  isRemovable,
  onEdit,
  onRemove,
}: SideMenuItemRightProps) {
  const { t } = useTranslation();
  return (
    <HStack gap={0}>
      <TouchableOpacity
        aria-label={`${t('zudovod:button_edit')}: ${title}`}
        disabled={disabled}
        onPress={onEdit}
        style={styles.button}
      >
        <Icon xml={editIconV2} size={24} color={colors.blue700} />
      </TouchableOpacity>
      <RemoveButton title={title} disabled={disabled || !isRemovable} onPress={onRemove} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
