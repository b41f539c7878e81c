import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useSaidAloud } from '@/components/ui/useSaidAloud';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { translator, useTranslation } from '@/i18n/translator';
import { useCodePushStore } from '@/services/updates/codePushStore';
import { runUpdate, takeUpdate } from '@/services/updates/takeUpdate';
import { endOffer } from '@/services/updates/updateFlags';
import type { DownloadedPackage } from '@/platform/updates';
import { toast } from '@/stores/toast';
import { useTheme } from '@/theme/theme';
import { useOnce } from '@/utils/once';
import { UpdatePicture } from './UpdatePicture';

const texts = {
  offer: ['home:new_app_available', 'home:new_app_available_description'],
  downloading: ['home:updating_your_available', 'home:updating_your_available_description'],
  done: ['home:app_updated', 'home:app_updated_description'],
} as const;

const tellFailure = () => {
  toast.show({ variant: 'danger', message: translator.t('notifications:update_failed') });
};

/** Offers an update and sees it through. Only its own buttons close it. */
export const ModalUpdateApp = NiceModal.create(() => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const modal = useModal();
  const versionUpdate = useCodePushStore((state) => state.versionUpdate);
  // A server that can't deliver must not close the shop: the next start asks again.
  const mayDecline = useCodePushStore(
    (state) => !state.versionUpdate?.isMandatory || state.codePushError !== '',
  );
  const [percent, setPercent] = useState<number>();
  const [update, setUpdate] = useState<DownloadedPackage>();
  const phase = update ? 'done' : percent === undefined ? 'offer' : 'downloading';
  const [title, text] = texts[phase].map((key) => t(key));
  useSaidAloud(`${title}. ${text}`, true);

  const download = useOnce(async () => {
    if (!versionUpdate) return;
    setPercent(0);
    const downloaded = await takeUpdate(versionUpdate, (now) => setPercent(Math.round(now)));
    if (downloaded) useCodePushStore.setState({ localPackage: { label: downloaded.label } });
    else tellFailure();
    setUpdate(downloaded);
    setPercent(undefined);
  });
  const cancel = () => {
    endOffer('update_modal_dismissed');
    void modal.hide();
  };
  const restart = () => {
    if (!update) return;
    endOffer('codepush_update_completed');
    void runUpdate(update);
  };

  return (
    <WrapperBottomSheet
      name="ModalUpdateApp"
      snapPoints={['100%']}
      topInset={0}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
      enableBackdropToClose={false}
      enableDismissOnClose={false}
      backgroundStyle={{ backgroundColor: theme.background }}
      containerStyle={{ paddingTop: top + 24 }}
    >
      <View style={styles.message}>
        <UpdatePicture phase={phase} percent={percent} />
        <View role="status" style={styles.texts}>
          <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
            {title}
          </Typography>
          <Typography lineHeight={20} textAlign="center" colorVariant="secondary">
            {text}
          </Typography>
        </View>
      </View>
      <View style={styles.buttons}>
        {phase === 'offer' && (
          <Button
            fullWidth
            title={t('home:new_app_available_button')}
            onPress={() => void download()}
          />
        )}
        {phase === 'offer' && mayDecline && (
          <Button fullWidth variant="plain" title={t('common:button_cancel')} onPress={cancel} />
        )}
        {phase === 'done' && (
          <Button fullWidth title={t('home:app_updated_button')} onPress={restart} />
        )}
      </View>
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  texts: { gap: 8, maxWidth: 320 },
  buttons: { gap: 8, minHeight: 96 },
});
