import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { ScrollView } from '@/components/ui/ScrollView';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { copyCode } from '@/services/loyalty/copyCode';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { loyaltyFriendReferralSection } from '../icons';
import { channels, copyIcon, shareLink } from './channels';

/** Lets a member send their invitation through the merchant's channels, or copy it. */
export const LoyaltyReferralSendingModal = NiceModal.create(() => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { loyaltyShopData } = useLoyaltyShop();
  const { referralLink } = useLoyaltyCustomer().customerInfo ?? {};
  const options = loyaltyShopData?.referral?.sharingOptions;
  const enabled = Array.isArray(options)
    ? options.filter((option) => option?.enabled && Object.hasOwn(channels, option.channel))
    : [];
  const title = t('integrations:refer_a_friend');
  return (
    <WrapperNiceModal accessibilityLabel={title} style={styles.body}>
      <HStack gap={12}>
        <SvgText xml={loyaltyFriendReferralSection} />
        <Typography role="heading" fontSize={16} fontWeight={600} style={styles.title}>
          {title}
        </Typography>
      </HStack>
      <ScrollView horizontal contentContainerStyle={styles.channels}>
        {enabled.map((option) => (
          <ChannelButton
            key={option.channel}
            label={option.channel}
            icon={channels[option.channel]!.icon}
            color={channels[option.channel]!.color}
            iconColor={colors.white}
            disabled={!referralLink}
            onPress={() => void shareLink(referralLink!, option)}
          />
        ))}
        <ChannelButton
          label={t('integrations:button_copy')}
          icon={copyIcon}
          color={theme.divide_color}
          iconColor={theme.primary_text_color || '#000'}
          disabled={!referralLink}
          onPress={() => void copyCode(referralLink)}
        />
      </ScrollView>
    </WrapperNiceModal>
  );
});

interface ChannelButtonProps {
  label: string;
  icon: string;
  color?: string;
  iconColor: string;
  disabled: boolean;
  onPress: () => void;
}

const ChannelButton = ({ label, icon, color, iconColor, ...press }: ChannelButtonProps) => (
  <TouchableOpacity {...press} style={[styles.channel, press.disabled && styles.dimmed]}>
    <View style={[styles.sign, { backgroundColor: color }]}>
      <SvgText xml={icon} color={iconColor} />
    </View>
    <Typography fontSize={12} style={styles.label}>
      {label}
    </Typography>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  body: { gap: 20 },
  title: { flexShrink: 1 },
  channels: { gap: 20 },
  channel: { alignItems: 'center', gap: 8, minWidth: 50 },
  dimmed: { opacity: 0.5 },
  sign: {
    width: 50,
    height: 50,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { textTransform: 'capitalize' },
});
