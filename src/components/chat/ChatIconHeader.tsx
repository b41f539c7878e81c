import { chatIcon } from '@/components/assets/firstIcons';
import { HeaderIcon } from '@/components/header/HeaderIcon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { CHAT_TYPE, useSupportChat } from './useSupportChat';

/** Opens the support chat from the header of the home screen. */
export function ChatIconHeader({ icon_url }: { icon_url?: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const chat = useSupportChat(CHAT_TYPE.HEADER);
  if (!chat) return null;
  return (
    <TouchableOpacity
      accessibilityLabel={t('integrations:chat_support')}
      hitSlop={10}
      onPress={chat.open}
    >
      <HeaderIcon url={icon_url} xml={chatIcon} size={24} color={theme.header_icon_color} />
    </TouchableOpacity>
  );
}
