import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { byHttps } from '@/platform/byHttps';

interface SplashPictureProps {
  picture?: string;
  /** "image/graphic" fills the screen; any other picture stands in the middle. */
  type?: string;
  onLoad?: () => void;
  onError?: () => void;
}

/** The merchant's splash. */
export function SplashPicture({ picture, type, onLoad, onError }: SplashPictureProps) {
  const isFull = type === 'image/graphic';
  return (
    <View style={styles.page}>
      {picture ? (
        <Image
          source={byHttps(picture)}
          cachePolicy="disk"
          contentFit={isFull ? 'cover' : 'contain'}
          transition={200}
          accessibilityLabel=""
          onLoad={onLoad}
          onError={onError}
          style={isFull ? StyleSheet.absoluteFill : styles.logo}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  logo: { width: 160, height: 160, borderRadius: 20 },
});
