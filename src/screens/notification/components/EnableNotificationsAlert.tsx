import { StyleSheet } from 'react-native';
import { circleWarning } from '@/components/assets/icons';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { usePushPermission } from '../usePushPermission';

/** Offers messages to who does not get them. */
export function EnableNotificationsAlert() {
  const { t } = useTranslation();
  const { isAllowed, allow } = usePushPermission();
  if (isAllowed !== false) return null;
  return (
    <TouchableOpacity style={styles.row} onPress={allow}>
      <SvgText xml={circleWarning} width={24} height={24} color={colors.black} />
      <Typography fontWeight={500} color={colors.black} style={styles.text}>
        {t('notifications:banner_enable')}
      </Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '#F2AD3C',
  },
  text: { flex: 1 },
});
