import { Dimensions, type ViewStyle } from 'react-native';
import { SkeletonContainer, SkeletonItem, SkeletonPlaceholder } from '@/components/ui/Skeleton';

const screenWidth = Dimensions.get('window').width;
/** What a loyalty screen's margins leave. */
const width = screenWidth - 32;

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

interface ShapesProps extends ViewStyle {
  count?: number;
  /** How the shapes are laid out. */
  arrangement?: ViewStyle;
}

const Shapes = ({ count = 1, arrangement = { gap: 12 }, ...shape }: ShapesProps) => (
  <SkeletonContainer>
    <SkeletonItem {...arrangement}>
      {times(count).map((index) => (
        <SkeletonItem key={index} {...shape} />
      ))}
    </SkeletonItem>
  </SkeletonContainer>
);

export const SkeletonLoyaltyBaseCustomerCardNormal = () => <Shapes width={width} height={250} />;

export const SkeletonLoyaltyBaseCustomerCardVipTier = () => <Shapes width={width} height={105} />;

export const SkeletonLoyaltyBaseEarningItem = ({ length }: { length?: number }) => (
  <Shapes count={length || 3} width={width} height={65} borderRadius={8} />
);

export const SkeletonLoyaltyBaseQrCode = (size: { width: number; height: number }) => (
  <Shapes {...size} borderRadius={8} />
);

export const SkeletonLoyaltyBaseRedeemItem = () => (
  <Shapes
    count={3}
    arrangement={{ flexDirection: 'row', gap: 12, width }}
    width={250}
    height={140}
    borderRadius={8}
    flexShrink={0}
  />
);

export const SkeletonLoyaltyBaseRewardItem = () => (
  <Shapes count={10} width={width} height={95} borderRadius={8} />
);

export const SkeletonLoyaltyBaseSpinSection = () => (
  <Shapes width={width} height={170} borderRadius={8} />
);

export const SkeletonLoyaltyBaseSpinWheel = () => (
  <Shapes width="100%" height={490} borderRadius={14} />
);

export const SkeletonLoyaltyHistoryItem = () => (
  <Shapes width={width} height={280} borderRadius={8} />
);

export const SkeletonLoyaltyDailyLogin = () => (
  <SkeletonPlaceholder>
    <SkeletonItem width={width} height={370} borderRadius={12} marginLeft={16} marginBottom={24} />
  </SkeletonPlaceholder>
);

/** Lengths of titles as they might be. */
const titles = [210, 180, 120, 200, 150];

export const SkeletonLoyaltyBaseSpinWheelHistory = ({ numb }: { numb?: number }) => (
  <SkeletonContainer borderRadius={5}>
    {times(numb || 5).map((index) => (
      <SkeletonItem key={index} flexDirection="row" marginVertical={8}>
        <SkeletonItem width="70%" gap={10}>
          <SkeletonItem width={titles[index % titles.length]} height={21} />
          <SkeletonItem width={77} height={18} />
        </SkeletonItem>
        <SkeletonItem width="30%" justifyContent="center" paddingRight={10}>
          <SkeletonItem width="100%" height={21} />
        </SkeletonItem>
      </SkeletonItem>
    ))}
  </SkeletonContainer>
);
