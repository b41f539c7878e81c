import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { Button } from '@/components/ui/Button';
import { Image } from '@/components/ui/Image';
import { useTranslation } from '@/i18n/translator';
import { navigateInApp, parseLink } from '@/navigation/routing/designLinks';
import { parseStyleSetting } from '@/theme/parseStyleSetting';

/** What the cart shows before anything is in it. */
export default function CartEmpty({ settings, elements = {} }: ElementProps) {
  const { t } = useTranslation();
  const { image, title, subtitle, button } = elements;
  const { value, redirect_to } = button?.settings ?? {};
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
      {value ? (
        <Button
          fullWidth
          title={t(value)}
          style={styles.button}
          onPress={() => navigateInApp(parseLink(redirect_to) ?? { redirectPage: 'home' })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  button: { marginTop: 16 },
});
