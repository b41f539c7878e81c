import { useState } from 'react';
import { Pressable } from 'react-native';
import { Image, type ImageProps } from './Image';
import { ImageViewer } from './ImageViewer';

interface ZoomableImageProps extends ImageProps {
  source: string;
  disabled?: boolean;
}

/** A press shows it over the whole screen, to be enlarged: many a chart of sizes is a picture with small letters. */
export function ZoomableImage({ disabled, ...props }: ZoomableImageProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={() => setOpen(true)}>
      <Image {...props} />
      <ImageViewer images={[props.source]} visible={isOpen} onClose={() => setOpen(false)} />
    </Pressable>
  );
}
