import { useIsMutating, useMutation } from '@tanstack/react-query';
import { translator } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import { toast } from '@/stores/toast';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { returnToTab } from '../../shell/returnToTab';
import { isRefusal } from './adminNotificationApi';
import {
  adminNotificationQueryKeys,
  adminNotificationQueryService,
} from './adminNotificationQueryService';
import { refreshCampaigns, updateNotificationData } from './campaignLists';
import { tellOfSameType } from './tellOfSameType';
import type { AdminNotification } from './types';

const tell = (message: string) => toast.show({ message });
export const openManager = () => returnToTab('NotificationManageScreen');

function reportSent({ type, title, message, redirect_page, target_device }: AdminNotification) {
  void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_NOTIFICATION_SEND, {
    title,
    message,
    navigate_to: redirect_page,
    receiving_devices: target_device,
    sending_time: type === 'manual' ? 'immediately' : 'schedule',
  });
}

/** What a merchant can do with a campaign, and what follows from it: lists, messages, the next screen. */
export function useNotificationActions() {
  const { t } = translator;
  const create = useMutation({
    ...adminNotificationQueryService.createNotification(),
    onSuccess: ({ campaign, isAsWritten }, { type }) => {
      refreshCampaigns();
      reportSent(campaign);
      tell(
        isAsWritten
          ? t('zudovod_notif:toast_notif_created')
          : t(
              'zudovod_notif:toast_sent_before',
              'Your first version had already gone out. The changes were not sent.',
            ),
      );
      // whoever went back to the editor meanwhile must not send it again from there
      if (type !== 'auto') openManager();
    },
    onError: () => {
      toastErrorAPI();
      refreshCampaigns();
    },
  });

  const remove = useMutation({
    ...adminNotificationQueryService.deleteNotification(),
    onSuccess: (_answer, id) => {
      updateNotificationData({ id }, 'delete');
      tell(t('zudovod_notif:toast_notif_deleted'));
      void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_NOTIFICATION_DELETE);
      openManager();
    },
    onError: toastErrorAPI,
  });

  const check = useMutation({
    ...adminNotificationQueryService.checkStatusNotification(),
    onSuccess: (_answer, { notificationId }) =>
      navigateNow('SendNotificationScreen', { notificationId, type: 'auto' }),
    onError: (error) => (isRefusal(error) ? tellOfSameType() : toastErrorAPI()),
  });

  const update = useMutation({
    ...adminNotificationQueryService.updateStatusNotification(),
    onSuccess: (campaign, { status }) => {
      updateNotificationData(campaign);
      tell(
        status === 'draft'
          ? t('zudovod_notif:toast_auto_notification_activated')
          : t('zudovod_notif:toast_auto_notification_deactivated'),
      );
    },
    onError: () => {
      toastErrorAPI();
      refreshCampaigns(); // without an answer it may have changed all the same
    },
  });

  return {
    createNotification: create.mutate,
    /** Also while another screen sends. */
    isCreateNotification: useIsMutating({ mutationKey: adminNotificationQueryKeys.create() }) > 0,
    deleteNotification: remove.mutate,
    isDeleteNotification: remove.isPending,
    checkStatusNotification: check.mutate,
    /** Also while the merchant reads why it can't start. */
    isCheckStatusNotification: check.isPending,
    updateStatusNotification: update.mutate,
    isUpdateStatusNotification: update.isPending,
  };
}
