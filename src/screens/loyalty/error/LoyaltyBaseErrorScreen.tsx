import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { refetchFailed } from '@/services/clients/queryClient';
import { refreshLoyaltyAllApi } from '@/services/loyalty/useLoyalty';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useLoyaltyApp } from '@/services/loyalty/useLoyaltyApp';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { ExcludedCustomer } from './ExcludedCustomer';

/** Why there is no loyalty programme to be seen. */
export function LoyaltyBaseErrorScreen() {
  const { customerInfo } = useLoyaltyCustomer();
  return customerInfo?.type === 'excluded' ? <ExcludedCustomer /> : <NoProgramme />;
}

function NoProgramme() {
  const { t } = useTranslation();
  const { hasLoyaltyApp } = useLoyaltyApp();
  const { isLoyaltyShopDataLoading } = useLoyaltyShop();
  return (
    <View style={styles.middle}>
      <Typography
        accessibilityRole="header"
        fontSize={16}
        fontWeight={500}
        textAlign="center"
        colorVariant="primary"
      >
        {t('integrations:empty_excluded_customers_title')}
      </Typography>
      <Typography lineHeight={20} textAlign="center" colorVariant="secondary">
        {t('integrations:empty_excluded_customers_description')}
      </Typography>
      {hasLoyaltyApp !== false && (
        <Button
          variant="outline"
          title={t('common:button_try_again')}
          isLoading={isLoyaltyShopDataLoading}
          onPress={hasLoyaltyApp ? refreshLoyaltyAllApi : refetchFailed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
