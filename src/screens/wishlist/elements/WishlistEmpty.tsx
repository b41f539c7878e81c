import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/core/engine/EmptyState';
import type { ElementProps } from '@/components/core/engine/registry';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import { navigateToHomeScreen } from '@/routing/drawerScreens';
import { useAppDesignStore } from '@/stores/appDesign';

/** What the wishlist shows before anything was put on it, with the way back to the shop. */
export default function WishlistEmpty({ settings, elements }: ElementProps) {
  const { t } = useTranslation();
  const isLumen = useAppDesignStore(
    ({ wishlist_empty }) =>
      wishlist_empty.find((screen) => screen.default)?.settings?.layout_type === 'lumen',
  );
  return (
    <EmptyState settings={settings} elements={elements}>
      {isLumen ? null : (
        <Button
          fullWidth
          title={t('wishlist:wishlist_empty_button')}
          style={styles.button}
          onPress={navigateToHomeScreen}
        />
      )}
    </EmptyState>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 8 } });
