import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import type { AdminShopDetail } from '@/stores/shopAdmin';
import type { ShopInfo } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useIsOpen } from '@/utils/useIsOpen';
import { openSupportChat } from '../frame/CrispChatButton';
import { upgradeSuccessPicture } from '../icons';
import { shopAdminQueryService } from '../services/shopAdminQueryService';
import { UpgradeHighlights } from './UpgradeHighlights';
import { UpgradeReasons } from './UpgradeReasons';

interface UpgradeAppDesignProps {
  shopifyDomain: string;
  shopInfo?: ShopInfo;
  shopDetail?: AdminShopDetail;
  /** Goes on with what the question interrupted. */
  onUpgradeSuccess?: () => void;
  /** Told when the question is gone, whatever the answer was. */
  onClose?: () => void;
}

/** Asks a merchant to move the shop to the current design format, without which this app can't show it. */
export const UpgradeAppDesignModal = NiceModal.create((props: UpgradeAppDesignProps) => {
  const { shopifyDomain, shopInfo, shopDetail, onUpgradeSuccess, onClose } = props;
  const { t } = useTranslation();
  const frame = useRef<WrapperNiceModalRef>(null);
  const isOpen = useIsOpen(useModal().visible);
  const close = () => frame.current?.closeModal();
  const end = useEffectEvent(() => onClose?.());
  useEffect(() => () => end(), []);

  const token = useShopPreviewStore(
    ({ previewList }) =>
      previewList.find(({ shopDomain }) => shopDomain === shopifyDomain)?.accessToken,
  );
  const {
    mutate: move,
    isPending,
    isSuccess,
  } = useMutation({
    ...shopAdminQueryService.migrateAppV3(),
    onSuccess: () => {
      if (isOpen.current) onUpgradeSuccess?.(); // who has closed the question no longer waits for the shop
    },
    onError: toastErrorAPI,
  });
  // Quenlo moves an app that was made for the merchant.
  const isExpert = shopInfo?.shop.is_expert ?? shopDetail?.is_expert;
  const kind = isExpert ? 'modal_ask_update_experts' : 'modal_ask_update';
  const askForHelp = () => {
    close(); // the chat opens beneath
    openSupportChat({ email: shopInfo?.shop.email, name: shopInfo?.shop.name, ...shopDetail });
  };

  if (isSuccess)
    return (
      <WrapperNiceModal ref={frame} fullScreen>
        <View style={styles.done}>
          <SvgText xml={upgradeSuccessPicture} width={100} height={100} />
          <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
            {t('zudovod_design:modal_ask_update_success_description')}
          </Typography>
        </View>
        <Button
          fullWidth
          title={t('zudovod_design:modal_ask_update_success_button')}
          onPress={close}
        />
      </WrapperNiceModal>
    );

  return (
    <WrapperNiceModal ref={frame} fullScreen>
      <View style={styles.texts}>
        <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
          {t(`zudovod_design:${kind}_title`)}
        </Typography>
        <Typography textAlign="center" lineHeight={20}>
          {t(`zudovod_design:${kind}_description`)}
        </Typography>
      </View>
      <UpgradeHighlights />
      {isExpert ? (
        <>
          <Typography textAlign="center" lineHeight={20} style={styles.texts}>
            {t('zudovod_design:modal_ask_update_experts_description2')}
          </Typography>
          <Button
            fullWidth
            title={t('zudovod_design:modal_ask_update_experts_button')}
            onPress={askForHelp}
          />
        </>
      ) : (
        <UpgradeReasons>
          <Button
            fullWidth
            title={t('zudovod_design:modal_ask_update_button')}
            isLoading={isPending}
            disabled={!token}
            onPress={() => token && move({ shopify_domain: shopifyDomain, access_token: token })}
          />
        </UpgradeReasons>
      )}
      <Button
        fullWidth
        variant="plain"
        title={t('common:button_close')}
        onPress={close}
        style={styles.close}
      />
    </WrapperNiceModal>
  );
});

const styles = StyleSheet.create({
  done: { flex: 1, minHeight: 320, alignItems: 'center', justifyContent: 'center', gap: 16 },
  texts: { gap: 12, marginBottom: 16 },
  close: { marginTop: 16 },
});
