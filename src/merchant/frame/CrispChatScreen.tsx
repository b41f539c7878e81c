import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChatPage } from '@/components/chat/ChatPage';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { useLeave } from '@/routing/useLeave';
import { useParams } from '@/routing/useParams';
import { colors } from '@/theme/palette';
import { addQuery } from '@/utils/addQuery';
import { closeIcon } from '../icons';

/** Quenlo's own support, for merchants. */
export function CrispChatScreen() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const leave = useLeave();
  const { websiteId, crispId, userEmail, userName, phone } = useParams('CrispChatScreen');
  const uri = addQuery(`${CONFIG.CRISP_URL}/chat/embed/`, {
    website_id: websiteId,
    token_id: crispId,
    user_email: userEmail,
    user_nickname: userName,
    user_phone: phone,
  });
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ChatPage source={{ uri }} isSilent />
      <TouchableOpacity
        accessibilityLabel={t('common:button_close')}
        onPress={leave}
        style={[styles.close, { top: top + 2 }]}
      >
        <View style={styles.disc}>
          <Icon xml={closeIcon} size={20} color={colors.white} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  close: {
    position: 'absolute',
    end: 2,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // white would be lost on whatever is light below it
  disc: { padding: 6, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
});
