import { Image, type ImageProps, type ImageSource } from 'expo-image';

export interface PictureProps extends Omit<ImageProps, 'source' | 'placeholder'> {
  source?: ImageSource | number | null;
  /** The address of a picture that is there sooner. */
  placeholder?: string;
}

/** The picture alone, without box, skeleton or second try. It fades in over the one before. */
export const Picture = (props: PictureProps) => <Image {...props} />;
