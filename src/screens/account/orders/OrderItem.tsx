import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { dateTimeLocalize } from '@/i18n/dates';
import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import type { Order } from '@/services/orders/types';
import { useTheme } from '@/theme/theme';
import { eventManager } from '@/tracking/eventManager';
import { DetailRow } from './DetailRow';
import { StatusBadge } from './StatusBadge';

function open({ id }: Order) {
  const [order_id = ''] = id.split('?', 1);
  eventManager.trackViewOrder({ order_id });
  navigate('AccountScreen', { screen: 'OrderDetailScreen', params: { orderId: order_id } });
}

/** An order in the list, which opens it. */
export const OrderItem = memo(function OrderItem({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatCurrency } = useCurrency();
  const { lines, name, processedAt, status, total } = order;
  const goods = lines.map(
    ({ title, quantity, refundableQuantity = quantity }) => `${title} x${refundableQuantity}`,
  );
  return (
    <TouchableOpacity
      testID="OrderItem"
      onPress={() => open(order)}
      style={[
        styles.card,
        { backgroundColor: theme.block_background_color, borderColor: theme.border },
      ]}
    >
      <HStack gap={16} style={styles.ends}>
        <Typography fontSize={16} fontWeight={600}>
          {name}
        </Typography>
        {status && <StatusBadge status={status} />}
      </HStack>
      <HStack gap={12}>
        <Image source={lines[0]?.image} style={styles.image} />
        <Typography numberOfLines={2} style={styles.grow}>
          {goods.join(', ')}
        </Typography>
      </HStack>
      <Fact icon="clock" label={t('account:placed_on')} value={dateTimeLocalize(processedAt)} />
      <Fact
        icon="file-invoice-dollar"
        label={t('account:final_price')}
        value={formatCurrency(total)}
      />
    </TouchableOpacity>
  );
});

const Fact = ({ icon, label, value }: { icon: string; label: string; value: string }) => (
  <HStack gap={8}>
    <View style={styles.icon}>
      <Icon name={icon} />
    </View>
    <View style={styles.grow}>
      <DetailRow label={label} value={<Typography fontWeight={500}>{value}</Typography>} />
    </View>
  </HStack>
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
  ends: { flexWrap: 'wrap', justifyContent: 'space-between' },
  grow: { flex: 1 },
  image: { width: 42, height: 42, borderRadius: 4 },
  icon: { width: 16, alignItems: 'center' },
});
