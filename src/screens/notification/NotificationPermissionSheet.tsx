import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { push } from '@/platform/push';
import { useTheme } from '@/theme/theme';

const icon = (path: string) =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.6" stroke-linejoin="round">${path}</svg>`;
const reasons = [
  ['bullet1', icon('<path d="M12 3l8 4v10l-8 4-8-4V7zM4 7l8 4 8-4M12 11v10"/>')],
  ['bullet2', icon('<path d="M6 4h12v17H6zM9 2v4M15 2v4M9 11h6M9 15h6"/>')],
  ['bullet3', icon('<path d="M3 6h18v13H3zM3 6l9 7 9-7"/>')],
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
              <SvgText xml={xml} width={32} height={32} color={theme.text} />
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
