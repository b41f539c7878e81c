import { StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useTheme } from '@/theme/theme';
import { useEnterCode } from '../elements/actions/useEnterCode';

/** Over the screens of rewards: their title, and a field for a code that is no reward. */
function HeaderCartRewardScreen({ title }: { title: string }) {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const { cartId } = useParams('CartRewardScreen');
  const enterCode = useEnterCode(cartId);
  return (
    <Header
      title={title}
      headerLeft={<HeaderBackButton canGoBack />}
      headerBottom={
        <TouchableOpacity
          onPress={enterCode}
          style={[styles.field, { backgroundColor: darkMode ? theme.divide_color : '#F6F6F7' }]}
        >
          <Typography colorVariant="secondary">
            {t('cart_checkout:enter_code_placeholder')}
          </Typography>
        </TouchableOpacity>
      }
    />
  );
}

export const MyRewardsHeader = () => (
  <HeaderCartRewardScreen
    title={useLoyalty().getCustomContent('myRewards') || 'storefront:user_rewards'}
  />
);
export const RedeemPointsHeader = () => (
  <HeaderCartRewardScreen
    title={useLoyalty().getCustomContent('redeemPoints') || 'integrations:redeem_points'}
  />
);

const styles = StyleSheet.create({
  field: {
    width: '100%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
  },
});
