import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import {
  ACTIONS_TYPE,
  type ConciergeMessage,
  type ConciergeRequest,
} from '@/services/assistant/types';
import { colors } from '@/theme/palette';
import { addedProductOf, followUpsOf } from './answerParts';
import { useChatCheckout } from './useChatCheckout';

interface FollowUpsProps {
  item: ConciergeMessage;
  onSendChat: (request: ConciergeRequest) => void;
}

/** What to do once something is in the cart. */
export function FollowUps({ item, onSendChat }: FollowUpsProps) {
  const { isLeaving, onPressCheckout } = useChatCheckout();
  const labels = followUpsOf(item);
  if (!labels) return null;
  const onSuggestProductPress = () => {
    const product = { id: addedProductOf(item)?.id };
    const action = { type: ACTIONS_TYPE.SUGGEST_RELEVANT_PRODUCTS, data: { product } };
    onSendChat({ message: labels.related, metadata: { action } });
  };
  return (
    <View style={styles.row}>
      {labels.related !== '' && (
        <Button
          variant="outline"
          title={labels.related}
          textColor={colors.black}
          style={styles.button}
          onPress={onSuggestProductPress}
        />
      )}
      {labels.checkout !== '' && (
        <Button
          variant="outline"
          title={labels.checkout}
          textColor={colors.black}
          isLoading={isLeaving}
          style={styles.button}
          onPress={onPressCheckout}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { backgroundColor: colors.white, borderColor: colors.gray400, borderRadius: 8 },
});
