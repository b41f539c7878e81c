import { StyleSheet, View } from 'react-native';
import { loyaltyExcludeCustomerContentIcon } from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { ScrollView } from '@/components/ui/ScrollView';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate, removeScreen } from '@/routing/navigate';
import { refreshLoyaltyAllApi } from '@/services/loyalty/useLoyalty';
import { colors } from '@/theme/palette';
import { MemberDetails } from '../cards/MemberDetails';

function continueShopping() {
  navigate('ProductsScreen');
  removeScreen('LoyaltyNavigator');
}

/** For whom the merchant keeps out of the programme: their own details, and the way back to the shop. */
export function ExcludedCustomer() {
  const { t } = useTranslation();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refreshLoyaltyAllApi} />}
    >
      <MemberDetails color={colors.gray1000} paleColor={colors.gray700} style={styles.box} />
      <View style={styles.notice}>
        <SvgText xml={loyaltyExcludeCustomerContentIcon} width={64} height={64} />
        <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
          {t('integrations:empty_excluded_customers_description')}
        </Typography>
        <Button
          variant="outline"
          title={t('integrations:empty_excluded_customers_button')}
          onPress={continueShopping}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, gap: 48 },
  box: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray300,
    backgroundColor: '#FAFAFC',
  },
  notice: { alignItems: 'center', gap: 16, paddingHorizontal: 24 },
});
