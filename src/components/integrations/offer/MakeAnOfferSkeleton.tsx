import { StyleSheet, View } from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { useTheme } from '@/theme/theme';

/** Covers the shop's page until the offer dialog has opened in it. */
export function MakeAnOfferSkeleton() {
  const { theme } = useTheme();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: theme.background }]}>
      <SkeletonContainer>
        <SkeletonItem alignItems="center" gap={20}>
          <SkeletonItem width="100%" height={300} />
          <SkeletonItem width={150} height={25} marginTop={30} />
          <SkeletonItem width={180} height={20} />
          <SkeletonItem
            width="100%"
            paddingHorizontal={12}
            flexDirection="row"
            flexWrap="wrap"
            gap={12}
          >
            {[1, 2, 3, 4, 5, 6].map((field) => (
              <SkeletonItem key={field} flexGrow={1} flexBasis="40%" height={35} />
            ))}
          </SkeletonItem>
          <SkeletonItem width="60%" height={35} />
        </SkeletonItem>
      </SkeletonContainer>
    </View>
  );
}
