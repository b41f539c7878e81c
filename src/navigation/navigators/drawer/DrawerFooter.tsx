import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { isPublishedBuild } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { exitPreviewMode } from '@/services/shop/exitPreviewMode';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { useSideMenu } from './useSideMenu';

/** Shops with this plugin leave out who made the app. */
const WHITE_LABELED_APP = 'white_labeled_app';

/** Who made the app; in the preview app the way back to the merchant's side. */
export const DrawerFooter = () => (
  <View style={styles.footer}>{isPublishedBuild() ? <ProviderLabel /> : <ExitPreview />}</View>
);

function ProviderLabel() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { text_color } = useSideMenu().settings;
  const isHidden = useShopInfoStore(({ shopInfo }) => isPluginOn(shopInfo, WHITE_LABELED_APP));
  if (isHidden) return null;
  const label = t('navigation:sidemenu_provider_label');
  const name = label.lastIndexOf(' ') + 1;
  return (
    <Typography fontSize={12} textAlign="center" color={text_color || theme.secondary_text_color}>
      {label.slice(0, name)}
      <Typography fontSize={12} color={text_color || theme.text}>
        {label.slice(name)}
      </Typography>
    </Typography>
  );
}

function ExitPreview() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { settings } = useSideMenu();
  return (
    <Button
      variant="secondary"
      title={t('zudovod:button_exit_preview_mode')}
      textColor={settings.text_color || theme.primary_text_color}
      onPress={() => exitPreviewMode('clear')}
      style={styles.exit}
    />
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingHorizontal: 16 },
  exit: { paddingHorizontal: 32, borderColor: '#C9CCCF', borderRadius: 4 },
});
