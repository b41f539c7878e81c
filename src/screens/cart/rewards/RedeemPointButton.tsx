import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { loyaltyWalletOutlineIcon } from '@/components/loyalty/icons';
import { Icon } from '@/components/ui/Icon';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { accentColor } from '@/theme/accentColor';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';

/** The way from the rewards that a shopper has to those that their points can buy. */
export function RedeemPointButton({ cartId }: { cartId?: string }) {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const navigation = useNavigation();
  const accent = accentColor(theme);
  return (
    <TouchableOpacity
      onPress={() => navigation.dispatch(StackActions.push('CartLoyaltyRedeemScreen', { cartId }))}
      style={[
        styles.card,
        shadowStyles.boxShadow,
        darkMode ? styles.dark : styles.light,
        darkMode && { borderColor: theme.border },
      ]}
    >
      <View style={[styles.picture, { backgroundColor: hexToRgba(accent, 0.12) }]}>
        <SvgText xml={loyaltyWalletOutlineIcon} color={accent} />
      </View>
      <View style={styles.texts}>
        <Typography fontWeight={500}>{t('integrations:redeem_points')}</Typography>
        <Typography fontSize={10} lineHeight={15} colorVariant="secondary">
          {t('integrations:redeem_points_description')}
        </Typography>
      </View>
      <Icon name="chevron-right" size={20} color={theme.icon_color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  light: { backgroundColor: '#FFFFFF', borderColor: '#DDDDE3' },
  dark: { backgroundColor: 'transparent', boxShadow: 'none' },
  picture: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
});
