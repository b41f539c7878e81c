import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { colors } from '@/theme/palette';

/** Closes the list of shops that lies over the admin tabs. */
export function HeaderLeftListAppPreview() {
  const { t } = useTranslation();
  return (
    <TouchableOpacity aria-label={t('common:button_close')} hitSlop={11} onPress={goBack}>
      <Icon name="close-outline" size={22} color={colors.black} />
    </TouchableOpacity>
  );
}
