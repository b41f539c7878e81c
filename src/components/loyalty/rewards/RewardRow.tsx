import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import type { LoyaltyReward } from '@/services/loyalty/types';
import { CodeTag } from './CodeTag';
import { RewardStamp } from './RewardStamp';
import { UsageBadge } from './UsageBadge';

/** The stamp, and beside it the room that a code takes. */
const STAMP = 95;
const CODE = 91;

interface RewardRowProps {
  reward: LoyaltyReward;
  title?: string;
  /** Until when it can be used, in words. */
  expiration?: string;
  onOpen: () => void;
  /** What can be done with it: beside it, or below where that would leave no room for its code. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A reward that the customer owns. It opens what there is to know about it. */
export function RewardRow({ reward, title, expiration, onOpen, children, style }: RewardRowProps) {
  const { fontScale } = useWindowDimensions();
  const { code, type, metadata } = reward;
  return (
    <View style={[styles.row, style]}>
      <TouchableOpacity
        onPress={onOpen}
        style={[styles.reward, { flexBasis: STAMP + CODE * fontScale }]}
      >
        <RewardStamp type={type} />
        <View style={styles.texts}>
          {title ? (
            <Typography fontWeight={500} numberOfLines={2}>
              {title}
            </Typography>
          ) : null}
          <CodeTag code={code} />
          {expiration ? (
            <Typography fontSize={10} colorVariant="secondary">
              {expiration}
            </Typography>
          ) : null}
        </View>
      </TouchableOpacity>
      {children}
      <UsageBadge count={Number(metadata?.maxUsage) || 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingEnd: 12 },
  reward: { flexGrow: 1000, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 5, paddingVertical: 8 },
});
