import { useLayoutEffect, useState } from 'react';
import type { ButtonProps } from '@/components/ui/Button';
import { translator } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import type { ParamsOf } from '@/routing/routeParams';
import { isRefusal } from '../services/campaigns/adminNotificationApi';
import type {
  AdminNotification,
  CampaignId,
  NotificationSendPayload,
} from '../services/campaigns/types';
import { useAdminNotification } from '../services/campaigns/useAdminNotification';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';
import { openManager, useNotificationActions } from '../services/campaigns/useNotificationActions';
import { automatedNotificationDefaults } from './automatedNotifications';

interface FormButton extends Pick<ButtonProps, 'variant' | 'onPress' | 'disabled'> {
  /** The key of its text. */
  title: string;
}

/** The members of a campaign that its form shows, in the form's terms. */
function contentOf(record: AdminNotification): Partial<NotificationSendPayload> {
  const { redirect_to, target_device } = record;
  const [, page, value] = /^([^=]*)=?(.*)$/.exec(redirect_to ?? '') ?? [];
  return {
    ...record,
    redirect_page: page || record.redirect_page || 'screen',
    redirect_id: value || record.redirect_id,
    sent_to_ios: target_device === 'ios' || target_device === 'all',
    sent_to_android: target_device === 'android' || target_device === 'all',
  };
}

function defaultsOf(auto_type: string): Partial<NotificationSendPayload> {
  const defaults = automatedNotificationDefaults.get(auto_type);
  if (!defaults) return {};
  const { title, message, timer, time_unit } = defaults;
  const { t } = translator;
  return { type: 'auto', auto_type, title: t(title), message: t(message), timer, time_unit };
}

/** The campaign that the editor writes or shows, and what its buttons do. */
export function useNotificationForm(params: ParamsOf<'NotificationCreateScreen'>) {
  const { type, auto_type, id, duplicate = false } = params;
  const { params: listParams, sendPayload: payload } = useAdminNotificationStore();
  const { notificationList } = useAdminNotification(listParams);
  const listed = notificationList?.find((each) => each.id === id);
  // it may leave the list while it is open, as a search or a filter would have it
  const [opened] = useState(listed);
  const record = listed ?? opened;
  /** An automated campaign is created first and started then. It is created once, however often that fails. */
  const [created, setCreated] = useState<AdminNotification>();

  useLayoutEffect(() => {
    const { clearSendPayload, setSendPayload } = useAdminNotificationStore.getState();
    clearSendPayload();
    const { timezone, schedule_time } = useAdminNotificationStore.getState().sendPayload;
    if (opened) setSendPayload({ ...contentOf(opened), timezone, schedule_time });
    else if (type === 'automated' && auto_type) setSendPayload(defaultsOf(auto_type));
    return clearSendPayload;
  }, [opened, type, auto_type]);

  const actions = useNotificationActions();
  const isBusy =
    actions.isCreateNotification ||
    actions.isCheckStatusNotification ||
    actions.isUpdateStatusNotification;
  const isViewing = id !== undefined && !duplicate;

  const start = (notificationId: CampaignId, onRefused?: () => void) =>
    actions.checkStatusNotification(
      { notificationId, autoType: auto_type },
      { onError: (error) => isRefusal(error) && onRefused?.() },
    );
  const send = () => {
    if (type !== 'automated' || !auto_type) navigate('SendNotificationScreen');
    else if (created) start(created.id, openManager);
    else
      actions.createNotification(
        { ...payload, timezone: null },
        {
          onSuccess: ({ campaign, isAsWritten }) => {
            setCreated(campaign);
            if (isAsWritten) start(campaign.id, openManager);
            else useAdminNotificationStore.getState().setSendPayload(contentOf(campaign));
          },
        },
      );
  };
  const stop = (notificationId: CampaignId) =>
    actions.updateStatusNotification({
      notificationId,
      sent_to_android: false,
      sent_to_ios: false,
      status: false,
    });

  const isComplete =
    Boolean(payload.title && payload.message && payload.redirect_id) && payload.timer !== '';
  const canSwitch = isViewing && record?.type === 'auto';
  const button = (): FormButton => {
    if (canSwitch && record.status === 'in_progress')
      return {
        title: 'zudovod_notif:button_stop_sending',
        variant: 'secondary',
        onPress: () => stop(record.id),
      };
    if (canSwitch && record.status === 'draft')
      return { title: 'zudovod_notif:button_start_sending', onPress: () => start(record.id) };
    // what was sent is not sent again by accident: for that there is "Duplicate"
    const disabled = isViewing || !isComplete;
    return { title: 'zudovod_notif:button_send', onPress: send, disabled };
  };

  return {
    record,
    isViewing,
    isBusy,
    isLocked: isViewing || isBusy || created !== undefined,
    button: button(),
  };
}
