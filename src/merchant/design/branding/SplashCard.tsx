import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import { ImageUpload } from '@/components/ui/ImageUpload';
import { SwitchTab } from '@/components/ui/SwitchTab';
import { useTranslation } from '@/i18n/translator';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useIsOpen } from '@/utils/useIsOpen';

const TYPES = ['ss_logo', 'image/graphic'];

/** What the app shows while it starts. */
export function SplashCard() {
  const { t } = useTranslation();
  const {
    splash_screen_type: type,
    splash_screen_image: image,
    additional_features,
  } = useAdminBrandingStore((state) => state.brandingDraft);
  const { setBrandingDraft } = useAdminBrandingStore.getState();
  const isOpen = useIsOpen();
  const isLogo = type === 'ss_logo';
  const canChoose =
    Array.isArray(additional_features) && additional_features.includes('full_splash_screen');

  return (
    <Card title={t('zudovod:splash_screen')} containerStyle={styles.fields}>
      {canChoose && (
        <SwitchTab
          aria-label={t('zudovod:splash_screen')}
          items={[{ title: t('zudovod:splash_logo') }, { title: t('zudovod:splash_full_screen') }]}
          index={isLogo ? 0 : 1}
          onChangeTab={(index) => setBrandingDraft({ splash_screen_type: TYPES[index] })}
          customStyles={{ switch: styles.switch }}
        />
      )}
      <ImageUpload
        title={t('zudovod:splash_screen')}
        hiddenTitle
        imageUrl={image}
        removable={false}
        aspectRatio={isLogo ? 1 : 9 / 16}
        resizeMode={isLogo ? 'contain' : 'cover'}
        maxSize={5}
        maxSizeError={t(
          isLogo ? 'zudovod_design:splash_exceed_size' : 'zudovod_design:splash_full_exceed_size',
        )}
        description={t(
          isLogo
            ? 'zudovod_design:splash_upload_description'
            : 'zudovod_design:splash_upload_full_description',
        )}
        onChangeImage={(address) => {
          if (address && isOpen.current) setBrandingDraft({ splash_screen_image: address });
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20 },
  switch: { marginBottom: 0 },
});
