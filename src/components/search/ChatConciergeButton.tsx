import { StyleSheet } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { navigate } from '@/routing/navigate';
import { isLater } from '@/routing/routes';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';

const AI_CONCIERGE_ASSISTANT = 'product_assistant';
const sparkles =
  '<svg viewBox="0 0 24 24"><path d="M10 4l1.8 5.2L17 11l-5.2 1.8L10 18l-1.8-5.2L3 11l5.2-1.8zM18 3l.9 2.1L21 6l-2.1.9L18 9l-.9-2.1L15 6l2.1-.9zM18 15l.9 2.1 2.1.9-2.1.9L18 21l-.9-2.1L15 18l2.1-.9z"/></svg>';

/** Leads from the search to the shop's assistant, in shops that have one. */
export function ChatConciergeButton() {
  const { theme } = useTheme();
  const hasAssistant = useShopInfoStore(({ shopInfo }) =>
    shopInfo?.shop.assistants?.includes(AI_CONCIERGE_ASSISTANT),
  );
  if (!hasAssistant || isLater('AIConciergeChatScreen')) return null;
  const color = theme.button_background_color;
  return (
    <TouchableOpacity
      onPress={() => navigate('AIConciergeChatScreen')}
      style={[styles.bar, { borderColor: color, backgroundColor: color && hexToRgba(color, 0.04) }]}
    >
      <Icon xml={sparkles} size={20} color={color} />
      <Typography color={color}>Smart search with AI</Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
});
