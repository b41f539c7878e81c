import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cubeIcon, letterIcon, memoPadIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { push } from '@/platform/push';
import { useTheme } from '@/theme/theme';

const reasons = [
  ['bullet1', cubeIcon],
  ['bullet2', memoPadIcon],
  ['bullet3', letterIcon],
] as const;

/** Says what the shop's messages are good for before the system asks for permission. */
export const NotificationPermissionSheet = NiceModal.create(
  ({ onRequestNextModal }: { onRequestNextModal?: () => void }) => {
    const { t } = useTranslation();
    const { theme } = useTheme();
    const { top } = useSafeAreaInsets();
    const modal = useModal();

    const goOn = async () => {
      await push.askPermission().catch(() => false);
      onRequestNextModal?.();
      void modal.hide();
    };
    return (
      <WrapperBottomSheet
        snapPoints={['100%']}
        topInset={top}
        enableDynamicSizing={false}
        enableContentPanningGesture={false}
        enablePanDownToClose={false}
        enableBackdropToClose={false}
      >
        <View style={styles.message}>
          <Typography role="heading" fontSize={24} fontWeight={500}>
            {t('notifications:ask_permission_title')}
          </Typography>
          <Typography lineHeight={20}>{t('notifications:ask_permission_description')}</Typography>
          {reasons.map(([reason, xml]) => (
            <HStack key={reason} gap={16}>
              <SvgText xml={xml} width={32} height={32} fill={theme.text} />
              <Typography style={styles.reason}>
                {t(`notifications:ask_permission_${reason}`)}
              </Typography>
            </HStack>
          ))}
        </View>
        <Button fullWidth title={t('notifications:ask_permission_button1')} onPress={goOn} />
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  message: { flex: 1, marginTop: '20%', gap: 24 },
  reason: { flex: 1 },
});
