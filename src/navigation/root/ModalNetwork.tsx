import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Modal } from '@/components/ui/Modal';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTryAgain } from '@/utils/useTryAgain';
import { networkPicture } from './networkPicture';

interface ModalNetworkProps {
  visible?: boolean;
  onRetry: () => void;
}

/** Stands until an answer comes: without one there is nothing to go back to. */
export function ModalNetwork({ visible = false, onRetry }: ModalNetworkProps) {
  const { t } = useTranslation();
  const retry = useTryAgain(onRetry);
  return (
    <Modal visible={visible} modalProps={{ swipeDirection: undefined }}>
      <View style={styles.body}>
        <SvgText xml={networkPicture} width={100} height={100} />
        <Typography role="heading" fontSize={18} fontWeight={600} textAlign="center">
          {t('common:no_internet_title')}
        </Typography>
        <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
          {t('common:no_internet_message')}
        </Typography>
      </View>
      <Button fullWidth title={t('common:retry')} {...retry} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 8, marginBottom: 24 },
});
