import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { SCREEN_HEIGHT } from '@/config/constants';
import { useTranslation } from '@/i18n/translator';
import { navigateToHomeScreen } from '@/routing/drawerScreens';

/** For a customer who has not ordered yet, with the way to the shop. */
export function OrdersEmpty() {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Icon name="memo-pad-outline" size={100} />
      <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
        {t('account:orders_empty')}
      </Typography>
      <Typography colorVariant="secondary" textAlign="center">
        {t('account:orders_empty_description')}
      </Typography>
      <Button
        fullWidth
        title={t('account:orders_empty_button')}
        onPress={navigateToHomeScreen}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: SCREEN_HEIGHT / 2, alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { marginTop: 16 },
});
