import { StyleSheet, View } from 'react-native';
import { addNewUserIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { useTranslation } from '@/i18n/translator';
import { navigateLoginScreen } from '@/routing/signIn';
import { useCustomer } from '@/services/customer/useCustomer';

/** The ways to an account. Shops with the new ones sign in and register on the same page. */
export function GuestButtons() {
  const { t } = useTranslation();
  const { isHeadless, isLoadingCustomer, isLoading } = useCustomer();
  return (
    <View style={styles.buttons}>
      {!isHeadless && (
        <Button
          fullWidth
          title={t('account:button_create_account')}
          icon={addNewUserIcon}
          onPress={() => navigateLoginScreen({ type: 'register' })}
        />
      )}
      <Button
        fullWidth
        variant={isHeadless ? 'primary' : 'secondary'}
        title={t('account:button_log_in')}
        icon={(color) => <Icon name="log-in-outline" size={24} color={color} />}
        isLoading={isLoadingCustomer || isLoading.login}
        onPress={() => navigateLoginScreen()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { paddingHorizontal: 16, gap: 16 } });
