import NiceModal from '@ebay/nice-modal-react';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import type { ShopInfo } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { migrateAppV3 } from '../services/shopAdminApi';

interface UpgradeAppDesignProps {
  shopifyDomain: string;
  shopInfo?: ShopInfo;
  /** Goes on with what the question interrupted. */
  onUpgradeSuccess: () => void;
}

/** Asks a merchant to move the shop to the current design format, without which this app can't show it. */
export const UpgradeAppDesignModal = NiceModal.create(
  ({ shopifyDomain, shopInfo, onUpgradeSuccess }: UpgradeAppDesignProps) => {
    const { t } = useTranslation();
    const frame = useRef<WrapperNiceModalRef>(null);
    const close = () => frame.current?.closeModal();
    const token = useShopPreviewStore(
      ({ previewList }) =>
        previewList.find(({ shopDomain }) => shopDomain === shopifyDomain)?.accessToken,
    );
    const { mutate: move, isPending } = useMutation({
      mutationFn: migrateAppV3,
      onSuccess: () => {
        close();
        onUpgradeSuccess();
      },
      onError: toastErrorAPI,
    });
    // Quenlo moves an app that was made for the merchant.
    const kind = shopInfo?.shop.is_expert ? 'modal_ask_update_experts' : 'modal_ask_update';
    return (
      <WrapperNiceModal ref={frame}>
        <View style={styles.texts}>
          <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
            {t(`zudovod_design:${kind}_title`)}
          </Typography>
          <Typography textAlign="center" lineHeight={20}>
            {t(`zudovod_design:${kind}_description`)}
          </Typography>
        </View>
        {token && !shopInfo?.shop.is_expert ? (
          <Button
            fullWidth
            title={t('zudovod_design:modal_ask_update_button')}
            isLoading={isPending}
            onPress={() => move({ shopify_domain: shopifyDomain, access_token: token })}
          />
        ) : null}
        <Button
          fullWidth
          variant="plain"
          title={t('common:button_close', 'Close')}
          onPress={close}
        />
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({ texts: { gap: 12, marginBottom: 24 } });
