import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { Button } from '@/components/ui/Button';
import { Image } from '@/components/ui/Image';
import { useTranslation } from '@/i18n/translator';
import { navigateToHomeScreen } from '@/navigation/routing/drawerScreens';
import { useAppDesignStore } from '@/stores/appDesign';
import { parseStyleSetting } from '@/theme/parseStyleSetting';

/** What the wishlist shows before anything was put on it, with the way back to the shop. */
export default function WishlistEmpty({ settings, elements = {} }: ElementProps) {
  const { t } = useTranslation();
  const isLumen = useAppDesignStore(
    ({ wishlist_empty }) =>
      wishlist_empty.find((screen) => screen.default)?.settings?.layout_type === 'lumen',
  );
  const { image, title, subtitle } = elements;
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
      {isLumen ? null : (
        <Button
          fullWidth
          title={t('wishlist:wishlist_empty_button')}
          style={styles.button}
          onPress={navigateToHomeScreen}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  button: { marginTop: 8 },
});
