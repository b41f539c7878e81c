import NiceModal from '@ebay/nice-modal-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import type { CameraPermission } from '@/platform/askForCamera';
import { cameraPermission } from '@/platform/camera';

const SHEET = MODAL_IDS.PermissionDeniedSheet;

interface CameraUse {
  titlePermission?: string;
  /** The screen is of use without a camera too: a refusal doesn't close it. */
  isOptional?: boolean;
}

/**
 * Asks for the camera when a screen opens. A refusal brings a sheet that leads to the settings; whoever
 * comes back from there with the permission finds the camera running.
 */
export function useCameraPermission({ titlePermission, isOptional }: CameraUse = {}) {
  const { t } = useTranslation();
  const [status, setStatus] = useState<CameraPermission>();

  const explain = useEffectEvent(() => {
    void NiceModal.show(SHEET, {
      title: titlePermission || 'Allow Camera access',
      message: t('search_filter:denied_ask_for_camera_access_description1'),
      isOptional,
    });
  });

  useEffect(() => {
    let isLeft = false;
    const ask = async () => {
      const known = await cameraPermission.read();
      const answer = known === 'granted' ? known : await cameraPermission.ask();
      if (isLeft) return;
      if (answer === 'denied') explain();
      setStatus(answer);
    };
    void ask();

    const subscription = AppState.addEventListener('change', async (state) => {
      if (state !== 'active' || (await cameraPermission.read()) !== 'granted' || isLeft) return;
      setStatus('granted');
      void NiceModal.hide(SHEET);
    });
    return () => {
      isLeft = true;
      subscription.remove();
      NiceModal.remove(SHEET); // one that was only hidden would open once its code is there
    };
  }, []);

  return status;
}
