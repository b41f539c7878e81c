import { Linking, type AlertButton } from 'react-native';
import { alert as showDialog } from '@/platform/alert';
import { useAppStore } from '@/stores/appStore';
import type { MobileAlert } from '@/stores/shopInfo';
import { addressKind } from '@/utils/addressKind';

const markRead = (id: MobileAlert['id']) => {
  const { mobileAlertRead, setAppStore } = useAppStore.getState();
  setAppStore({ mobileAlertRead: [...mobileAlertRead, id] });
};

async function openLink(link: string) {
  if (addressKind(link) === 'refused') return;
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
  } catch {
    // No app on this device takes the link.
  }
}

/** One announcement. Only a warning can be answered for good. */
export function showAlertAdmin(alert: MobileAlert) {
  const isWarning = alert.type === 'warning';
  const answer = () => {
    if (isWarning) markRead(alert.id);
  };
  const cancel: AlertButton = { text: alert.cta_cancel, style: 'cancel', onPress: answer };
  const action: AlertButton = {
    text: alert.cta_action,
    isPreferred: true,
    onPress: () => {
      answer();
      if (alert.link) void openLink(alert.link);
    },
  };
  showDialog(alert.title, alert.description, isWarning ? [cancel, action] : [action]);
}

/** What Quenlo has to say at the start; each dialog opens over the one before. */
export function showAlertMobileApp(alerts: MobileAlert[] = []) {
  const { mobileAlertRead } = useAppStore.getState();
  const unread = alerts.filter(({ id }) => !mobileAlertRead.includes(id));
  const isLast = ({ target }: MobileAlert) => target === 'select';
  [...unread.filter((alert) => !isLast(alert)), ...unread.filter(isLast)].forEach(showAlertAdmin);
}
