import type { AlertButton } from 'react-native';
import { alert as showDialog } from '@/platform/alert';
import { openAddress } from '@/platform/openAddress';
import { useAppStore } from '@/stores/appStore';
import type { MobileAlert } from '@/stores/shopInfo';

const markRead = (id: MobileAlert['id']) => {
  const { mobileAlertRead, setAppStore } = useAppStore.getState();
  setAppStore({ mobileAlertRead: [...mobileAlertRead, id] });
};

/** One announcement. Only a warning can be answered for good. */
function showAlertAdmin(alert: MobileAlert) {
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
      if (alert.link) void openAddress(alert.link);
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
