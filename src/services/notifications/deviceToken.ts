import { push } from '@/platform/push';
import { useAppStore } from '@/stores/appStore';

/** The device's address for messages, asked of the phone until it has one; else the empty text. */
export async function findDeviceToken() {
  const { deviceToken, setDeviceToken } = useAppStore.getState();
  if (deviceToken) return deviceToken;
  const token = await push.getToken().catch(() => '');
  if (token) setDeviceToken(token);
  return token;
}
