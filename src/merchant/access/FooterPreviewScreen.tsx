import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { scanBarCodeIcon } from '../icons';
import { WhereToFindCode } from './WhereToFindCode';

/** Leads to the camera, which reads the code of another shop. */
export function FooterPreviewScreen({ hiddenTitle = false }: { hiddenTitle?: boolean }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { marginBottom: bottom || 24 }]}>
      {hiddenTitle ? null : (
        <Typography role="heading" fontSize={20} fontWeight={600} color={colors.gray1000}>
          {t('zudovod:scan_title')}
        </Typography>
      )}
      <WhereToFindCode color={colors.gray800} />
      <Button
        fullWidth
        icon={scanBarCodeIcon}
        title={t('zudovod:button_scan')}
        onPress={() => navigate('CameraScreen')}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  button: { marginTop: 8 },
});
