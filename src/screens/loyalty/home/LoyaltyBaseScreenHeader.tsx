import { StyleSheet } from 'react-native';
import { DrawerButton } from '@/components/header/DrawerButton';
import { Header } from '@/components/header/Header';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useAppStore } from '@/stores/appStore';
import { useTheme } from '@/theme/theme';
import { useMemberScreen } from './useMemberScreen';

/** The header of the loyalty home, from which members reach their rewards. */
export function LoyaltyBaseScreenHeader() {
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  const isTab = useIsBottomTab() > 0;
  return (
    <Header
      title="integrations:loyalty"
      headerLeft={isTab ? <DrawerButton /> : undefined}
      hasWideSide={isSignedIn}
      headerRight={isSignedIn ? <MyRewardsLink /> : null}
    />
  );
}

function MyRewardsLink() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { getCustomContent } = useLoyalty();
  const open = useMemberScreen();
  return (
    <TouchableOpacity
      hitSlop={12}
      onPress={() => open({ screen: 'LoyaltyBaseMyRewardsScreen' })}
      style={styles.link}
    >
      <Typography
        fontWeight={500}
        lineHeight={21}
        textAlign="right"
        numberOfLines={2}
        maxFontSizeMultiplier={1.3}
        color={theme.header_icon_color}
      >
        {getCustomContent('myRewards') || t('storefront:user_rewards')}
      </Typography>
    </TouchableOpacity>
  );
}

// a merchant's own word for them may be long
const styles = StyleSheet.create({ link: { maxWidth: '100%' } });
