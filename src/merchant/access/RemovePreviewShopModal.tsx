import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';
import { cautionPicture } from '../icons';
import { removeShop } from '../services/removeShop';
import { useAdmin } from '../services/useAdmin';
import { tellWhyNot } from './tellWhyNot';

/** Asks before the shop of the admin tabs leaves the list. The next one takes its place there. */
export const RemovePreviewShopModal = NiceModal.create(
  ({ shopifyDomain }: { shopifyDomain: string }) => {
    const { t } = useTranslation();
    const frame = useRef<WrapperNiceModalRef>(null);
    const { initialAdmin } = useAdmin();
    const close = () => frame.current?.closeModal();

    const remove = () => {
      removeShop(shopifyDomain);
      close();
      const { previewList } = useShopPreviewStore.getState();
      // nobody has asked to sign in to any other
      const next = previewList.find((shop) => shop.accessToken) ?? previewList[0];
      if (!next) return;
      const { shopDomain, accessToken } = next;
      initialAdmin({ shopify_domain: shopDomain ?? '', access_token: accessToken }).catch(
        tellWhyNot,
      );
    };

    return (
      <WrapperNiceModal ref={frame} isBottom={false}>
        <View style={styles.content}>
          <SvgText xml={cautionPicture} width={100} height={100} />
          <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
            {t('zudovod:modal_remove_app_design_title')}
          </Typography>
          <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
            {t('zudovod:modal_remove_app_design_description')}
          </Typography>
          <Button
            fullWidth
            variant="danger"
            title={t('zudovod:modal_remove_app_design_button1')}
            onPress={remove}
          />
          <Button
            fullWidth
            variant="plain"
            textColor={colors.gray1000}
            title={t('zudovod:modal_remove_app_design_button2')}
            onPress={close}
          />
        </View>
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 12 } });
