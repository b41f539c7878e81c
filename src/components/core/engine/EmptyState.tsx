import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/Image';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import type { ElementProps } from './registry';
import { TextElement } from './TextElement';

/** What a merchant shows in place of an empty list: a picture, two texts, and a button of the caller's. */
export function EmptyState({
  settings,
  elements: { image, title, subtitle } = {},
  children,
}: ElementProps & { children?: ReactNode }) {
  return (
    <View style={[styles.column, parseStyleSetting(settings)]}>
      {image?.settings?.image_url ? (
        <Image
          source={image.settings.image_url}
          resizeMode="contain"
          style={parseStyleSetting(image.settings)}
        />
      ) : null}
      {title?.settings?.value ? <TextElement settings={title.settings} /> : null}
      {subtitle?.settings?.value ? <TextElement settings={subtitle.settings} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
