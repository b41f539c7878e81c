import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { firstPushPicture, noMatchPicture } from '../icons';
import { isFiltered } from '../services/campaigns/isFiltered';
import type { AdminNotificationListParams } from '../services/campaigns/types';
import { UNFILTERED } from '../services/campaigns/useAdminNotificationStore';

interface NotificationsEmptyProps {
  /** Of the list that is empty. By default that of all manual campaigns: an invitation to write the first. */
  params?: AdminNotificationListParams;
  style?: StyleProp<ViewStyle>;
}

/** In the place of campaigns: nothing was found, or there are none yet. */
export function NotificationsEmpty({ params = UNFILTERED, style }: NotificationsEmptyProps) {
  const { t } = useTranslation();
  const marginBottom = useSafeAreaInsets().bottom + 40;
  const isManual = params.type === 'manual';
  if (isFiltered(params))
    return (
      <View style={[styles.column, { marginBottom }, style]}>
        <SvgText xml={noMatchPicture} width={64} height={64} />
        <Typography color={colors.gray700} textAlign="center">
          {t('zudovod:search_empty_description')}
        </Typography>
      </View>
    );
  return (
    <View style={[styles.column, { marginBottom }, style]}>
      <SvgText xml={firstPushPicture} width={100} height={100} />
      <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
        {t(isManual ? 'zudovod_notif:manual_empty' : 'zudovod_notif:auto_empty')}
      </Typography>
      <Typography color={colors.gray700} textAlign="center" lineHeight={20}>
        {t(
          isManual
            ? 'zudovod_notif:manual_empty_description'
            : 'zudovod_notif:auto_empty_description',
        )}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
