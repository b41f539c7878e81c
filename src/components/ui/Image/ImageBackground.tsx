import { Image as Picture, type ImageProps as PictureProps, type ImageStyle } from 'expo-image';
import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/config/constants';
import { sizedAddress } from './sizedAddress';

interface ImageBackgroundProps extends Omit<PictureProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

const WIDEST = PixelRatio.getPixelSizeForLayoutSize(SCREEN_WIDTH);

/** A picture behind content. */
export const ImageBackground = ({
  style,
  imageStyle,
  source,
  children,
  ...picture
}: ImageBackgroundProps) => (
  <View style={style}>
    <Picture
      accessibilityLabel=""
      source={typeof source === 'string' ? sizedAddress(source, WIDEST) : source}
      {...picture}
      style={[StyleSheet.absoluteFill, imageStyle]}
    />
    {children}
  </View>
);
