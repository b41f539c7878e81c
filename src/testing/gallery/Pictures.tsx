import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Image, ImageBackground } from '@/components/ui/Image';
import { ImageViewer } from '@/components/ui/ImageViewer';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { toDemo } from '@/platform/demo';

const picture = (name: string) => toDemo(`https://cdn.quenlo.test/products/${name}.webp?v=1`);
const SHIRTS = ['linen-shirt-navy', 'linen-shirt-olive', 'linen-shirt-tan'];

export default function Pictures() {
  const [colour, setColour] = useState(0);
  const [isViewing, setViewing] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      <Typography fontWeight={600}>A press changes the colour</Typography>
      <TouchableOpacity onPress={() => setColour((colour + 1) % SHIRTS.length)}>
        <Image
          testID="shirt"
          source={picture(SHIRTS[colour] ?? '')}
          alt="Linen shirt"
          autoResizeImage
          style={styles.wide}
        />
      </TouchableOpacity>
      <Typography fontWeight={600}>Loading, missing, none, whole, with a preview</Typography>
      <HStack gap={8} style={{ flexWrap: 'wrap' }}>
        <Image isLoading source={picture('ceramic-mug-teal')} style={styles.small} />
        <Image testID="missing" source={picture('no-such-thing')} style={styles.small} />
        <Image style={styles.small} />
        <Image source={picture('ceramic-mug-teal')} resizeMode="contain" style={styles.tall} />
        <Image showSkeleton={false} source={picture('canvas-tote-olive')} style={styles.small} />
        <Image
          testID="tinted"
          tintColor="#C2410C"
          resizeMode="contain"
          source={toDemo('https://cdn.quenlo.test/shop/wordmark.webp?v=1')}
          style={styles.small}
        />
      </HStack>
      <Button title="View full screen" onPress={() => setViewing(true)} />
      <ImageViewer
        images={SHIRTS.map(picture)}
        index={1}
        visible={isViewing}
        onClose={() => setViewing(false)}
      />
      <ImageBackground source={picture('bath-towel-white')} style={styles.banner}>
        <Typography fontSize={20} fontWeight={700} color="#1C1D21">
          Soft on Sundays
        </Typography>
      </ImageBackground>
      <SkeletonContainer>
        <SkeletonItem flexDirection="row" gap={12}>
          <SkeletonItem width={56} height={56} borderRadius={28} />
          <SkeletonItem flex={1} gap={8}>
            <SkeletonItem width="80%" height={18} />
            <SkeletonItem width="50%" height={18} />
          </SkeletonItem>
        </SkeletonItem>
      </SkeletonContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%', borderRadius: 12 },
  small: { width: 72, height: 72, borderRadius: 8 },
  tall: { width: 48, height: 96, borderRadius: 8, backgroundColor: '#8883' },
  banner: {
    height: 96,
    justifyContent: 'center',
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
