import { crispChatIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import type { AdminShopDetail } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import { useAdmin } from '../services/useAdmin';

/** Opens Quenlo's support chat with what it needs to know the merchant. */
export const openSupportChat = ({ crisp_id, email, name, phone }: AdminShopDetail) =>
  navigate('CrispChatScreen', {
    websiteId: CONFIG.CRISP_WEBSITE_ID,
    crispId: crisp_id,
    userEmail: email ?? '',
    userName: name ?? '',
    phone,
  });

/** For merchants who have an account in the support chat. */
export function CrispChatButton() {
  const { t } = useTranslation();
  const { shopDetail } = useAdmin();
  if (!CONFIG.CRISP_WEBSITE_ID || !shopDetail?.crisp_id) return null;
  return (
    <TouchableOpacity
      aria-label={t('zudovod_design:modal_ask_update_experts_button')}
      hitSlop={10}
      onPress={() => openSupportChat(shopDetail)}
    >
      <Icon xml={crispChatIcon} size={24} color={colors.black} />
    </TouchableOpacity>
  );
}
