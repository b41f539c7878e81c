import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddedToCartProduct } from '@/components/product/ProductItem/types';
import { useCardDesign } from '@/components/product/ProductItem/useCardDesign';
import { Image } from '@/components/ui/Image';
import { RenderMarkdown } from '@/components/ui/RenderMarkdown';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { ConciergeMessage, ConciergeRequest } from '@/services/assistant/types';
import { colors } from '@/theme/palette';
import { parseBorderRadius } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { fractionToFloat } from '@/utils/mediaSettings';
import { lightOrDark } from '@/utils/lightOrDark';
import { addedProductOf, productsOf } from './answerParts';
import { bubble } from './bubble';
import { ChatProducts } from './ChatProducts';
import { FollowUps } from './FollowUps';
import { growingText } from './growingText';

interface ChatBubbleProps {
  item: ConciergeMessage;
  isLatestMessage: boolean;
  /** It is still growing. */
  isStreaming: boolean;
  onAddToCart: (product: AddedToCartProduct) => void;
  onSendChat: (request: ConciergeRequest) => void;
  onAskAgain: (message: ConciergeMessage) => void;
}

/** One message, with all that came along. While an answer grows, the others are left alone. */
export const ChatBubble = memo(function ChatBubble({
  item,
  isLatestMessage,
  isStreaming,
  onAddToCart,
  onSendChat,
  onAskAgain,
}: ChatBubbleProps) {
  const { theme } = useTheme();
  const isHuman = item.role === 'human';
  const ground = theme.button_background_color || colors.gray1000;
  const ink = isHuman && lightOrDark(ground) === 'dark' ? colors.white : colors.black;
  const products = isStreaming ? [] : productsOf(item);
  const picture = item.metadata?.image_url;
  return (
    <View style={styles.column}>
      {picture ? <Image source={picture} style={styles.picture} /> : null}
      <View
        style={[
          bubble.box,
          styles.content,
          isHuman ? [bubble.human, { backgroundColor: ground }] : bubble.assistant,
        ]}
      >
        <AddedProduct item={item} />
        <RenderMarkdown text={isStreaming ? growingText(item.message) : item.message} color={ink} />
        {isLatestMessage && <FollowUps item={item} onSendChat={onSendChat} />}
      </View>
      {item.trouble && <Trouble item={item} onAskAgain={onAskAgain} />}
      {products.length > 0 && <ChatProducts ids={products} onAddToCart={onAddToCart} />}
    </View>
  );
});

function AddedProduct({ item }: Pick<ChatBubbleProps, 'item'>) {
  const { image } = useCardDesign(NO_DESIGN).parts;
  const product = addedProductOf(item);
  if (!product?.image) return null;
  const aspectRatio = fractionToFloat(image?.ratio) || 1;
  const borderRadius = parseBorderRadius(image?.border_radius);
  return <Image source={product.image} style={[styles.product, { aspectRatio, borderRadius }]} />;
}
const NO_DESIGN = {};

/** A question that found no answer says so, and can be asked again. */
function Trouble({ item, onAskAgain }: Pick<ChatBubbleProps, 'item' | 'onAskAgain'>) {
  const { t } = useTranslation();
  const { darkMode } = useTheme();
  return (
    <View style={styles.trouble}>
      <Typography
        fontSize={12}
        color={darkMode ? colors.red500 : colors.red700}
        accessibilityRole="alert"
      >
        {t(`integrations:chat_${item.trouble}`)}
      </Typography>
      <Typography
        fontSize={12}
        fontWeight={600}
        suppressHighlighting
        style={styles.again}
        onPress={() => onAskAgain(item)}
      >
        {t('common:button_try_again')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  content: { gap: 8 },
  picture: { width: 64, height: 64, borderRadius: 8, alignSelf: 'flex-end' },
  product: { width: 64 },
  trouble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
  },
  again: { paddingVertical: 14, marginVertical: -8, textDecorationLine: 'underline' },
});
